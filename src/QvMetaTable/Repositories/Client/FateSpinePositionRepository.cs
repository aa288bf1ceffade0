using System.Numerics;
using QvMetaTable.Base;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>Where heroes stand on the fate screen.</summary>
public sealed class FateSpinePositionRepository : QvDictRepository<FateSpinePositionData, int>
{
    public override string TableFileName => "fate_spine_position_data";

    public Vector2 GetPosition(int metaId) => Get(metaId) is { } row ? new(row.FatePosX, row.FatePosY) : Vector2.Zero;

    /// <summary>The scale; its x is negative for a hero who looks the other way.</summary>
    public Vector2 GetScale(int metaId)
    {
        if (Get(metaId) is not { } row)
            return Vector2.One;
        return new(row.FateHorizontal ? -MathF.Abs(row.FateScale) : row.FateScale, row.FateScale);
    }

    protected override int KeySelector(FateSpinePositionData row) => row.Id;
}

using System.Numerics;
using QvMetaTable.Base;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>Where the figures of helpers stand on each kind of screen.</summary>
public sealed class HelperSpineRepository : QvDictRepository<HelperSpineData, int>
{
    public override string TableFileName => "helper_spine_data";

    /// <summary>Whether the figure looks the other way.</summary>
    public bool InverseHorizontal(int tableId, HelperSpineViewType type) => GetView(tableId, type).Inverse;

    public Vector2 GetPosition(int tableId, HelperSpineViewType type) => GetView(tableId, type).Position;

    public Vector2 GetScale(int tableId, HelperSpineViewType type) => new(GetScaleFloat(tableId, type));

    public float GetScaleFloat(int tableId, HelperSpineViewType type) => GetView(tableId, type).Scale;

    protected override int KeySelector(HelperSpineData row) => row.Id;

    private (bool Inverse, Vector2 Position, float Scale) GetView(int tableId, HelperSpineViewType type)
    {
        if (Get(tableId) is not { } row)
            return (false, Vector2.Zero, 1);
        return type switch
        {
            HelperSpineViewType.Info => (false, new(row.InfoPosX, row.InfoPosY), row.InfoScale),
            HelperSpineViewType.Gacha => (false, new(row.GachaPosX, row.GachaPosY), row.GachaScale),
            HelperSpineViewType.UserInfo => (row.UserInfoHorizontal, new(row.UserInfoPosX, row.UserInfoPosY), row.UserInfoScale),
            HelperSpineViewType.DeckSetup => (row.DeckSetupHorizontal, new(row.DeckSetupPosX, row.DeckSetupPosY), row.DeckSetupScale),
            HelperSpineViewType.TopHonorLeague =>
                (row.TopHonorLeagueHorizontal, new(row.TopHonorLeaguePosX, row.TopHonorLeaguePosY), row.TopHonorLeagueScale),
            _ => (false, Vector2.Zero, 1),
        };
    }
}

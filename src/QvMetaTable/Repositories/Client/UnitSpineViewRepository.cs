using System.Numerics;
using QvMetaTable.Base;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>Where the figures of heroes and monsters stand on each kind of screen.</summary>
public sealed class UnitSpineViewRepository : QvDictRepository<UnitSpineViewData, int>
{
    public override string TableFileName => "unit_spine_data";

    /// <summary>Whether the figure looks the other way.</summary>
    public bool InverseHorizontal(int tableId, UnitSpineViewType type) => GetView(tableId, type).Inverse;

    /// <summary>Where the figure stands; in the league, on the blue side.</summary>
    public Vector2 GetPosition(int tableId, UnitSpineViewType type) => GetView(tableId, type).Position;

    public Vector2 GetScale(int tableId, UnitSpineViewType type) => new(GetView(tableId, type).Scale);

    /// <summary>Like <see cref="GetScale"/>, but the results and the guild raid use the figure's own scale.</summary>
    public float GetScaleFloat(int tableId, UnitSpineViewType type) =>
        GetView(tableId, type is UnitSpineViewType.Result or UnitSpineViewType.GuildRaid ? UnitSpineViewType.Default : type).Scale;

    protected override int KeySelector(UnitSpineViewData row) => row.Id;

    private (bool Inverse, Vector2 Position, float Scale) GetView(int tableId, UnitSpineViewType type)
    {
        if (Get(tableId) is not { } row)
            return (false, Vector2.Zero, 1);
        return type switch
        {
            UnitSpineViewType.League => (row.LeagueInverseHorizontal, new(row.LeagueBluePosX, row.LeagueBluePosY), row.LeagueScale),
            UnitSpineViewType.Advent => (row.AdventInverseHorizontal, new(row.AdventPosX, row.AdventPosY), row.AdventScale),
            UnitSpineViewType.UnitInfo => (row.UnitInfoInverseHorizontal, new(row.UnitInfoPosX, row.UnitInfoPosY), row.UnitInfoScale),
            UnitSpineViewType.UserInfo => (row.UserInfoHorizontal, new(row.UserInfoPosX, row.UserInfoPosY), row.UserInfoScale),
            UnitSpineViewType.Result => (row.ResultHorizontal, new(row.ResultPosX, row.ResultPosY), row.ResultScale),
            UnitSpineViewType.GuildRaid => (row.GuildRaidHorizontal, new(row.GuildRaidPosX, row.GuildRaidPosY), row.GuildRaidScale),
            UnitSpineViewType.DeckSetup => (false, new(row.DeckSetupPosX, row.DeckSetupPosY), row.DeckSetupScale),
            UnitSpineViewType.TopHonorLeague =>
                (row.TopHonorLeagueHorizontal, new(row.TopHonorLeaguePosX, row.TopHonorLeaguePosY), row.TopHonorLeagueScale),
            _ => (false, Vector2.Zero, row.UnitScale),
        };
    }
}

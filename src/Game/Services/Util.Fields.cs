using Game.Shell;
using QvEngine.Storage;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Services;

/// <content>The fields on which players meet, each of which changes what heroes can do.</content>
public static partial class Util
{
    // The braces belong to the key: it is the same for every player of this computer.
    private const string DuelFieldKey = "GuildDuelFieldType_{0}";
    private const string DuelFieldPrefix = "GuildDuelFieldType_";

    /// <summary>The field of a mode. Null where heroes are as strong as ever.</summary>
    public static FieldUnitStatRateData? GetField(GameMode mode) => mode switch
    {
        GameMode.LeagueWar => GetField(LeagueWarRateType()),
        GameMode.GuildWar => GetField(StatRateType.GuildWar),
        GameMode.GuildDuel => GetGuildDuelStatRateData(),
        GameMode.TopHonorLeague => GetField(StatRateType.TopHonorLeague),
        GameMode.TopHonorTournament => GetField(StatRateType.TopHonorTournament),
        _ => null,
    };

    public static FieldUnitStatRateData? GetGuildDuelStatRateData() => GetField(GetStatRateType());

    /// <summary>The field that the player chose for duels with friends.</summary>
    public static StatRateType GetStatRateType() =>
        Enum.TryParse(Preferences.GetString(DuelFieldKey).Split('_')[^1], out StatRateType chosen) && Enum.IsDefined(chosen) ? chosen : StatRateType.GuildWar;

    public static void SetStatRateType(StatRateType chosen) => Preferences.SetString(DuelFieldKey, DuelFieldPrefix + chosen);

    /// <summary>The field of the player's league.</summary>
    public static StatRateType LeagueWarRateType() => LeagueWarRateType(GameService.Instance.DataManager.League.LeagueWarData?.LeagueType);

    public static StatRateType LeagueWarRateType(LeagueType? league) => league switch
    {
        LeagueType.Silver => StatRateType.LeagueWarSilver,
        LeagueType.Gold => StatRateType.LeagueWarGold,
        LeagueType.Dia => StatRateType.LeagueWarDia,
        LeagueType.Master => StatRateType.LeagueWarMaster,
        _ => StatRateType.LeagueWarBronze,
    };

    private static FieldUnitStatRateData? GetField(StatRateType type) => Tables.FieldUnitStatRateRepository.Get(type);
}

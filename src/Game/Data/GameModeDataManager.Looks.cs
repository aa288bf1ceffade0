using Game.Services.Texts;
using Game.Ui.Pages;
using QvMetaTable.Defines;

namespace Game.Data;

/// <content>How the mode is shown while a troop is set up and in the battle.</content>
public sealed partial class GameModeDataManager
{
    private const float UsualShadow = 1.4f;

    /// <summary>Under those who fight alone.</summary>
    private const float LargeShadow = 4;

    /// <summary>Whether the battle must begin before the mode closes.</summary>
    public bool IsEndTimeCheckGameMode => GameMode is GameMode.LeagueWar or GameMode.Advent or GameMode.GuildRaid or GameMode.GuildWar
        or GameMode.TopHonorLeague or GameMode.TopHonorTournament;

    public string GetModeString() => GameMode switch
    {
        GameMode.Campaign => $"{LocalText.GetString("Contents_Title_Campaign")} {Managers.Campaign.CampaignData?.StageNum}",
        GameMode.LeagueWar => LocalText.GetString("Contents_Title_League_War"),
        GameMode.Challenge_Tower =>
            $"{LocalText.GetString("Contents_Title_Tower")} {LocalText.GetStringFormat("Tower_Stage_Info_Floor", Managers.ChallengeTower.TowerData?.StageNum)}",
        GameMode.Advent => LocalText.GetString("Contents_Title_Advent"),
        GameMode.GuildRaid => LocalText.GetString("Contents_Title_Guild_Raid"),
        GameMode.Sky_Island => $"{LocalText.GetString("Contents_Title_Sky_Island")} {LocalText.GetString(Managers.SkyIsland.SkyIslandStageData?.StrStage)}",
        GameMode.GuildWar => LocalText.GetString("Guild_Lobby_War"),
        GameMode.GuildDuel => LocalText.GetString("Guild_Duel_Title"),
        GameMode.TopHonorLeague or GameMode.TopHonorTournament => LocalText.GetString("Contents_Title_Top_Honor_Short"),
        _ => "",
    };

    public string GetModeIconName() => GameMode switch
    {
        GameMode.Campaign or GameMode.Prologue => "common_i_battletype_campaign",
        GameMode.LeagueWar => "common_i_battletype_league",
        GameMode.Challenge_Tower => "common_i_battletype_tower",
        GameMode.Advent => "common_i_battletype_advent",
        GameMode.GuildRaid => "common_i_battletype_raid",
        GameMode.Sky_Island => "common_i_battletype_skyisland",
        GameMode.GuildWar => "common_i_battletype_war",
        GameMode.GuildDuel => "common_i_battletype_duel",
        GameMode.TopHonorLeague or GameMode.TopHonorTournament => "common_i_battletype_tophonor",
        _ => "",
    };

    /// <summary>Null when no stage was chosen.</summary>
    public string? GetModeBgName() => GameMode switch
    {
        GameMode.Campaign => Managers.Campaign.CampaignData?.StageBg,
        GameMode.LeagueWar => Managers.League.LeagueWarData?.StageBg,
        GameMode.Challenge_Tower => Managers.ChallengeTower.TowerData?.DeckSetupBg,
        GameMode.Advent => Managers.Advent.GetStageBgName(),
        GameMode.GuildRaid => Managers.Guild.GuildRaidBossListData?.StageBg,
        GameMode.Sky_Island => Managers.SkyIsland.SkyIslandStageData?.StageBg,
        GameMode.GuildWar or GameMode.GuildDuel => Managers.Guild.GuildWarData?.StageBg,
        GameMode.TopHonorLeague => Managers.TopHonor.LeagueData?.StageBg,
        GameMode.TopHonorTournament => Managers.TopHonor.TournamentData?.StageBg,
        _ => "",
    };

    /// <summary>The page to which a battle leads back.</summary>
    public PageId GetModePageId() => GameMode switch
    {
        GameMode.Campaign => PageId.Campaign,
        GameMode.LeagueWar => PageId.LeagueLobby,
        GameMode.Challenge_Tower => PageId.ChallengeTower,
        GameMode.Advent => PageId.Advent,
        GameMode.GuildRaid => PageId.GuildRaid,
        GameMode.Sky_Island => PageId.SkyIsland,
        GameMode.GuildWar => PageId.GuildWar,
        GameMode.TopHonorLeague => PageId.TopHonorLeague,
        GameMode.TopHonorTournament => PageId.TopHonorTournament,
        _ => PageId.None,
    };

    public float GetModeShadowSize() => GameMode == GameMode.GuildRaid || (GameMode == GameMode.Advent && IsAdventBossAlone()) ? LargeShadow : UsualShadow;

    private static bool IsAdventBossAlone() => Managers.Advent.AttType == AdventDataManager.AttackType.Raid
        || (Tables.AdventFieldRepository.Get(Managers.Advent.CurrentStageId) is { } field
            && Tables.AdventCustomRepository.Get(field.AdventId)?.GetLastWave(Managers.Advent.CurrentFieldMobLevel).Monsters.Length < 2);
}

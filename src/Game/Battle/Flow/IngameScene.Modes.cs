using Game.Battle.Modes;
using Game.Data;
using Game.Services;
using QvApiModels.Hero;
using QvCore.Logics;
using QvMetaTable.Defines;

namespace Game.Battle.Flow;

/// <content>Who fights whom in each mode. The lobby has put it into the data managers.</content>
public sealed partial class IngameScene
{
    private IngameStageManager CreateBattle(GameMode mode) => mode switch
    {
        GameMode.Campaign => CreateCampaign(),
        GameMode.Prologue => CreatePrologue(),
        GameMode.Challenge_Tower => CreateTower(),
        GameMode.Advent when DataManager.Advent.AttType == AdventDataManager.AttackType.Field => CreateAdventField(),
        GameMode.Advent when DataManager.Advent.AttType == AdventDataManager.AttackType.Raid => CreateAdventRaid(),
        GameMode.Sky_Island => CreateSkyIsland(),
        GameMode.GuildRaid => CreateGuildRaid(),
        GameMode.GuildWar => CreateGuildWar(),
        GameMode.GuildDuel => CreateGuildDuel(),
        GameMode.LeagueWar => CreateLeagueWar(),
        GameMode.TopHonorLeague => CreateTopHonorLeague(),
        GameMode.TopHonorTournament => CreateTopHonorTournament(),
        _ => throw new InvalidOperationException($"Unexpected GameMode {mode}"),
    };

    private CampaignStageManager CreateCampaign()
    {
        _stageId = DataManager.Campaign.CurrentStageId;
        var battle = Create<CampaignStageManager>();
        battle.InitializeNormalStage(_stageId, 1, GetHeroes(DataManager.Campaign.CurrentDeck?.Deck?.HeroIds));
        return battle;
    }

    private CampaignStageManager CreatePrologue()
    {
        _stageId = DataManager.PrologueBattle.CurrentStageId;
        var battle = Create<CampaignStageManager>();
        battle.InitializePrologueStage(_stageId, 1, DataManager.PrologueBattle.Heros);
        return battle;
    }

    private ChallengeTowerStageManager CreateTower()
    {
        var tower = DataManager.ChallengeTower;
        _stageId = tower.CurrentPlayingStageId;
        var battle = Create<ChallengeTowerStageManager>();
        battle.Initialize(_stageId, GetHeroes(tower.CurrentDeck?.Deck?.HeroIds));
        return battle;
    }

    private AdventFieldStageManager CreateAdventField()
    {
        var advent = DataManager.Advent;
        _stageId = advent.CurrentStageId;
        var battle = Create<AdventFieldStageManager>();
        battle.Initialize(
            _stageId, advent.CurrentFieldMobLevel, advent.CurrentAdventLobbyId, advent.CurrentAdventLobby?.SelectOperationId ?? 0,
            GetHeroes(advent.CurrentDeck?.Deck.HeroIds));
        return battle;
    }

    private AdventRaidStageManager CreateAdventRaid()
    {
        var advent = DataManager.Advent;
        _stageId = advent.CurrentStageId;
        var battle = Create<AdventRaidStageManager>();
        battle.Initialize(
            Known(advent.GetCurrentAdventBossRaid()), advent.CurrentAdventLobbyId, advent.CurrentAdventLobby?.SelectOperationId ?? 0,
            GetHeroes(advent.CurrentDeck?.Deck.HeroIds));
        return battle;
    }

    private SkyIslandStageManager CreateSkyIsland()
    {
        var islands = DataManager.SkyIsland;
        _stageId = islands.SkyIslandStageData?.Id ?? 0;
        var battle = Create<SkyIslandStageManager>();
        battle.Initialize(_stageId, 1, GetHeroes(islands.CurrentDeck?.Deck?.HeroIds), islands.CursedHeroes);
        islands.LastPlayedStage = _stageId;
        return battle;
    }

    private GuildRaidStageManager CreateGuildRaid()
    {
        var guild = DataManager.Guild;
        var battle = Create<GuildRaidStageManager>();
        battle.Initialize(Known(guild.RaidResponse?.Raid), GetHeroes(guild.RaidCurrentDeck?.Deck?.HeroIds));
        return battle;
    }

    private GuildWarStageManager CreateGuildWar()
    {
        var guild = DataManager.Guild;
        var battle = Create<GuildWarStageManager>();
        battle.Initialize(
            guild.GuildWarData, (guild.WarCurrentOpponentPowerRank, guild.WarCurrentOpponentUserId), GetHeroes(guild.WarCurrentDeck?.Deck?.HeroIds),
            Known(guild.GetWarOpponentMemberState()).Heroes, guild.GetFateBuffAsync(guild.WarCurrentOpponentUserId));
        return battle;
    }

    private GuildDuelStageManager CreateGuildDuel()
    {
        var guild = DataManager.Guild;
        var rival = Known(guild.SelectGuildDuelUser);
        var battle = Create<GuildDuelStageManager>();
        battle.Initialize(
            guild.GuildWarData, Util.GetStatRateType(), GetHeroes(guild.DuelUpdateAttackerDecksResponse?.Deck?.HeroIds), rival.CostumedHeroes, guild.GetDuelFateBuff(rival.UserId));
        return battle;
    }

    private LeagueWarStageManager CreateLeagueWar()
    {
        var league = DataManager.League;
        var rival = Known(league.CurrentOpponent);
        var battle = Create<LeagueWarStageManager>();
        battle.Initialize(
            Known(league.LeagueWarData), GetHeroes(league.CurrentDeck?.Deck?.HeroIds), rival.Deck?.CostumedHeroes, league.GetFateBuffAsync(rival.UniqueId));
        return battle;
    }

    private TopHonorLeagueStageManager CreateTopHonorLeague()
    {
        var honor = DataManager.TopHonor;
        var battle = Create<TopHonorLeagueStageManager>();
        battle.Initialize(
            GetHeroes(honor.LeagueCurrentDeck?.AttackDeck?.HeroIds), Known(honor.GetLeagueOpponents()).Heroes, honor.GetFateBuffAsync(honor.LeagueCurrentOpponentUserId));
        return battle;
    }

    private TopHonorTournamentStageManager CreateTopHonorTournament()
    {
        var honor = DataManager.TopHonor;
        var match = Known(honor.TournamentPrepareRequest);
        var rival = Known(honor.TournamentCurrentOpponent);
        var battle = Create<TopHonorTournamentStageManager>();
        battle.Initialize(
            match, GetHeroes(match.Deck?.HeroIds), rival.DefenseDecks?.Find(deck => deck.Slot == match.DefenceSlot)?.CostumedHeroes,
            Logics.ConvertFateToBuff(MetaTableManager.FateLvRepository, rival.FateIds ?? []).Buffs);
        return battle;
    }

    /// <summary>What the lobby must have asked for before it opens the scene.</summary>
    private static T Known<T>(T? answer) where T : class => answer ?? throw new InvalidOperationException($"The battle was opened without its {typeof(T).Name}.");

    private static List<HeroInventoryUnitWithCostume> GetHeroes(List<long>? slots) =>
        [.. (slots ?? []).Select(DataManager.Hero.GetHeroInventoryUnit).OfType<HeroInventoryUnitWithCostume>()];
}

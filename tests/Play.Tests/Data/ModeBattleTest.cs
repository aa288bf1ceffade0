using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Data;
using Game.Requests;
using Game.Shell;
using LocalServer.Campaign;
using LocalServer.Inventory;
using QvApiModels.Advent;
using QvApiModels.Guild;
using QvApiModels.Guild.Raid;
using QvApiModels.Guild.War;
using QvApiModels.Hero;
using QvApiModels.Inventory.Private;
using QvApiModels.League;
using QvEngine.Platform;
using QvMetaTable.Defines;
using Tests.Shared.Play;
using ChallengeTower = QvApiModels.ChallengeTower;
using SkyIsland = QvApiModels.SkyIsland;

namespace Play.Tests.Data;

/// <summary>Battles of all modes as the lobby starts them: what they report to the server comes back as the player's new state.</summary>
[Collection(nameof(SignedInGame))]
public sealed class ModeBattleTest : IDisposable
{
    private const int LastStage = 2000060;
    private const int Invitations = 9100025;

    private readonly SignedInGame _game = new();

    private static GameService Game => GameService.Instance;

    private static NetworkHandler Network => Game.NetworkHandler;

    private static DataManager Data => SignedInGame.Data;

    private static List<HeroInventoryUnitWithCostume> Troop =>
        [.. Data.Hero.GetHighestPowers(5).Powers.Keys.Select(static slot => Data.Hero.GetHeroInventoryUnit(slot)!)];

    private static List<long> Slots => Troop.ConvertAll(static hero => hero.Id);

    private static List<int> Units => Troop.ConvertAll(static hero => hero.UnitMetaId);

    /// <summary>The way back to the lobby must be over before the next game begins.</summary>
    public void Dispose()
    {
        try
        {
            _game.LeaveBattle();
        }
        finally
        {
            _game.Dispose();
        }
    }

    [Fact]
    public void A_floor_of_the_tower_is_won()
    {
        Arrive();
        var tower = Data.ChallengeTower;
        tower.OnLobbyResponse(_game.Ask<ChallengeTower.LobbyResponse>(static done => Network.ChallengeTower.GetLobbyAsync(done)));
        int floor = tower.NextStageId;
        tower.SetTowerDataToPlay(floor);
        tower.CurrentDeck = new ChallengeTower.DeckUpdateRequest { Deck = new ChallengeTower.Deck { HeroIds = Slots }, HeroMetaIds = Units };
        _game.Ask<ChallengeTower.StagePrepareResponse>(done => Network.ChallengeTower.PrepareAsync(tower.CurrentDeck.Deck, Units, floor, done));
        Fight(GameMode.Challenge_Tower);
        _game.Until(() => tower.GetClearedData(floor) != null);
        var won = _game.Ask<ChallengeTower.LobbyResponse>(static done => Network.ChallengeTower.GetLobbyAsync(done)).ClearedStage!.Single();

        // How many stars it is depends on the board.
        Assert.True(won.MaxScore > 0);
        _game.Until(() => _game.Get(static () => Network.Member.GetProfileAsync())!.Profile!.TypeToUserLog!["BlockDestruction"].NumVal1 >= 3);
    }

    [Fact]
    public void An_island_opens_its_next_stage()
    {
        Arrive();
        var islands = Data.SkyIsland;
        islands.OnStageRes(_game.Ask<SkyIsland.StageResponse>(static done => Network.SkyIsland.GetStageAsync(done)));
        int stage = Game.MetaTableManager.SkyIslandRepository.Get(islands.SkyIslandOpens[0].Id)!.MinStageId;
        islands.SetSkyIslandStageData(Game.MetaTableManager.SkyIslandStageCustomRepository.Get(stage).Data);
        islands.CurrentDeck = new SkyIsland.DeckUpdateRequest { Deck = new SkyIsland.Deck { HeroIds = Slots }, HeroMetaIds = Units };
        _game.Ask<SkyIsland.StagePrepareResponse>(done => Network.SkyIsland.PrepareStageAsync(islands.CurrentDeck.Deck, Units, stage, done));
        Fight(GameMode.Sky_Island);
        _game.Until(() => islands.ClearedStages.Contains(stage));
    }

    /// <summary>The leader's wounds stay, also those of an attack that never came to its end.</summary>
    [Fact]
    public void A_parade_is_fought_float_by_float_up_to_its_leader()
    {
        Arrive();
        WaitForParade();
        var advent = Data.Advent;
        int lobby = advent.CurrentAdventLobbyId, operation = advent.CurrentAdventLobby!.OperationIds![0];
        advent.SetFieldData(operation, _game.Ask<SelectOperationResponse>(done => Network.Advent.SelectOperationAsync(lobby, operation, done)));
        advent.CurrentDeck = new AdventDeck(new QvApiModels.Advent.Deck { HeroIds = Slots }, Units);
        var floats = advent.GetCurrentAdventField()!.SelectedFieldIds!;
        foreach (int field in floats)
        {
            advent.CurrentStageId = field;
            advent.AttType = AdventDataManager.AttackType.Field;
            _game.Ask<AdventFieldPrepareResponse>(done => Network.Advent.PrepareFieldAsync(lobby, field, NetworkHandler.TransactionId, advent.CurrentDeck.Deck, done));
            _game.Clock.Pass(TimeSpan.FromMinutes(1));
            if (field == floats[0]) Fight(GameMode.Advent);
            else _game.Ask<AdventFieldResultResponse>(done => Network.Advent.ResultFieldAsync(true, lobby, field, advent.CurrentDeck.Deck, done));
            _game.Until(() => _game.Ask<AdventFieldResponse>(done => Network.Advent.GetFieldAsync(lobby, done)).Field!.ClearFieldIds!.Contains(field));
        }

        advent.AttType = AdventDataManager.AttackType.Raid;
        int boss = advent.CurrentStageId = advent.GetCurrentAdventBossRaid()!.BossListId;
        _game.Ask<AdventRaidPrepareResponse>(done => Network.Advent.PrepareRaidAsync(lobby, boss, NetworkHandler.TransactionId, advent.CurrentDeck.Deck, done));
        BreakOff(GameMode.Advent);
        _game.Until(() => _game.Ask<AdventFieldResponse>(done => Network.Advent.GetFieldAsync(lobby, done)).BossRaid is { } raid && (raid.Level > 1 || raid.CurrentHp < raid.MaxHp));
    }

    [Fact]
    public void The_guild_finds_the_boss_as_the_last_attack_has_left_him()
    {
        WaitForDay();
        Arrive();
        JoinGuild();
        var guild = Data.Guild;
        guild.SetRaidResponse(_game.Get(() => Network.Guild.GetGuildRaidAsync(null))!);
        var before = guild.RaidResponse!.Raid!;
        guild.RaidCurrentDeck = new QvApiModels.Guild.Raid.DeckUpdateRequest { Deck = new QvApiModels.Guild.Deck { HeroIds = Slots }, HeroMetaIds = Units };
        _game.Ask<RaidPrepareResponse>(done => Network.Guild.PrepareRaidAsync(before.RaidBossId, before.MonsterId, guild.RaidCurrentDeck.Deck, done));
        BreakOff(GameMode.GuildRaid);
        var after = _game.Get(() => Network.Guild.GetGuildRaidAsync(null))!;
        Assert.True(after.Participation && (after.Raid!.RaidBossLevel, -after.Raid.CurrentHp).CompareTo((before.RaidBossLevel, -before.CurrentHp)) > 0);
    }

    [Fact]
    public void Defenders_of_a_war_keep_their_wounds()
    {
        Arrive();
        JoinGuild();
        var guild = Data.Guild;
        for (guild.SetWarResponse(_game.Get(static () => Network.Guild.GetWarAsync(null))); guild.GetWarState() != WarState.DuringWar; guild.SetWarResponse(_game.Get(static () => Network.Guild.GetWarAsync(null))))
            _game.Clock.Ahead += TimeSpan.FromHours(1);
        guild.SetWarBattleFieldResponse(_game.Get(static () => Network.Guild.GetWarBattleFieldAsync(null)));
        // The player's guildmates fight too, by the time of day: some defenders are taken.
        long defender = guild.WarCurrentOpponentUserId = guild.WarBattleFieldResponse!.OpponentMemberStates!.Last(static foe => foe.MemberState == MemberState.None).UserId;
        guild.WarCurrentDeck = new WarAttackerDeckUpdateRequest { OpponentUserId = defender, Deck = new QvApiModels.Guild.Deck { HeroIds = Slots }, HeroMetaIds = Units };
        _game.Get(() => Network.Guild.AttackerDecksAsync(defender, null));
        guild.SetCurrentWarOpponentInfo(_game.Ask<BattlePrepareResponse>(done => Network.Guild.PrepareWarBattleAsync(defender, guild.WarCurrentDeck.Deck, done)).Opponent);
        var battle = Fight(GameMode.GuildWar);
        _game.Until(() =>
        {
            var left = _game.Get(static () => Network.Guild.GetWarBattleFieldAsync(null))!.OpponentMemberStates!.Find(member => member.UserId == defender)!.Heroes!;
            return left.Exists(static hero => hero.CurrentHp < hero.MaxHp) && battle.Failed == left.Exists(static hero => hero.CurrentHp > 0);
        });
    }

    [Fact]
    public void A_match_of_the_league_counts()
    {
        WaitForDay();
        Arrive();
        var league = Data.League;
        var lobby = _game.Ask<LeagueLobby>(done => Network.League.GetLobbyAsync(done, null));
        league.SetLeagueLobby(lobby);
        league.SetCurrentOpponent(_game.Ask<MatchedInfoResponse>(Network.League.GetMatchedInfoAsync).Opponents![0]);
        league.CurrentDeck = new QvApiModels.League.DeckUpdateRequest { Deck = new QvApiModels.League.Deck { HeroIds = Slots }, HeroMetaIds = Units };
        _game.Ask<ChallengeResponse>(done => Network.League.LeaguePrepareAsync(league.CurrentOpponent!.Id, league.CurrentDeck.Deck, Units, false, done));
        bool isWon = !Fight(GameMode.LeagueWar).Failed;
        _game.Until(() => _game.Ask<LeagueLobby>(done => Network.League.GetLobbyAsync(done, null)).LeagueUser is { } now && (isWon ? now.WinCount : now.LoseCount) == 1);
    }

    /// <summary>Somebody who can play every mode, with heroes who win.</summary>
    private void Arrive()
    {
        _game.Arrange(static player =>
        {
            player.State<CampaignState>().ClearedStageId = LastStage;
            player.Grant(TransactionReason.Test, Goods.Currency(Invitations, 3));
            foreach (var hero in player.Heroes.All) hero.Level = 50;
            player.Heroes.Refresh();
        });
        _game.Arrive();
        Game.GameObject.KeepAcrossScenes();
    }

    /// <summary>In some evenings raids end and the league rests, and at midnight its wins begin anew.</summary>
    private void WaitForDay()
    {
        var now = _game.Clock.GetUtcNow();
        if (now.Hour >= 20) _game.Clock.Ahead += TimeSpan.FromHours(34) - now.TimeOfDay;
    }

    private void WaitForParade()
    {
        var advent = Data.Advent;
        for (int day = 0; day < 30; day++, _game.Clock.Ahead += TimeSpan.FromDays(1))
        {
            _game.Ask(done => advent.GetLobbyAsync(done, null));
            advent.SetCurrentAdventLobbyToIndex(0);
            // In its last minutes a parade takes nobody any more.
            if (advent.CurrentAdventLobby is { AdventState: AdventState.Season, OperationIds.Count: > 0 }) return;
        }

        Assert.Fail("No parade comes.");
    }

    private void JoinGuild()
    {
        const long Beginners = 80;
        _game.Ask<SendJoinGuildResponse>(done => Network.Guild.SendJoinGuildAsync(Beginners, done));
    }

    private IngameStageManager Fight(GameMode mode)
    {
        var battle = _game.OpenBattle(mode);
        _game.Until(() =>
        {
            Fighter.ReadGuide();
            return battle.Ended;
        });
        bool wasCovered = false;
        _game.Until(() =>
        {
            // Between the result and the way back nobody sees the battle again.
            bool isCovered = Game.PopupManager.GetTopPopup() != null;
            Assert.True(isCovered || !wasCovered || PictureHold.IsAnyOpen || Game.SceneController.GetCurScene() is not IngameScene);
            wasCovered = isCovered;
            return Fighter.Leave();
        });
        return battle;
    }

    /// <summary>Leaves the battle after some turns without a result, as a player does whose program closes.</summary>
    private void BreakOff(GameMode mode)
    {
        var battle = _game.OpenBattle(mode);

        // This is what the way out promises.
        Assert.True(battle.KeepsDamage);

        // Some bosses begin within a cocoon. What a turn has done is told when it is over.
        var boss = battle.TeamManager.GetUnits(TeamType.Field)[0];
        long whole = boss.CurrentHp;
        int turnOfWound = int.MaxValue;
        _game.Until(() =>
        {
            Fighter.ReadGuide();
            if (boss.CurrentHp != whole) turnOfWound = Math.Min(turnOfWound, battle.Steps.Count);
            return battle.Steps.Count > turnOfWound || battle.Ended;
        });
        _game.LeaveBattle();
    }
}

using Battle.Tests.Soak;
using Game.Battle.Modes;
using LocalServer;
using LocalServer.Campaign;
using LocalServer.Inventory;
using LocalServer.SkyIsland;
using LocalServer.Tower;
using QvApiModels.Endpoints;
using QvApiModels.Hero;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using IslandApi = QvApiModels.SkyIsland;
using LeagueRecords = QvApiModels.League;
using RoadApi = QvApiModels.Campaign;
using TowerApi = QvApiModels.ChallengeTower;

namespace Bench.Lives;

/// <content>His battles. Each says whether he would fight another one like it in the same sitting.</content>
internal sealed partial class Life
{
    private const int NewcomerStages = 5;
    private const int DefeatsPerSitting = 3;

    /// <summary>Battles that only tell how hard a stage is for him when he first sees it.</summary>
    private const int Rehearsals = 6;

    /// <summary>Who has lost tries again once he is that much stronger, or on the next day.</summary>
    private const double Stronger = 1.03;

    private readonly Dictionary<int, (int StageId, long Power)> _islandDefeats = [];
    private readonly List<double> _chances = [];
    private Diary.Wall _wall;
    private int _defeats;
    private double _powerAtDefeat;
    private int _floorLost;
    private double _floorPower;
    private int _highestFloor;

    /// <summary>What the road has taken in this sitting.</summary>
    private int _energyForRoad;

    private Func<bool>[] Games => field ??= [WalkOn, ClimbOn, March, ClimbTower, VisitIsland, FightLeague, FightRaid];

    private int Today => (int)(_server.GetUtcNow() - FirstDay).TotalDays;

    private static long Power(List<HeroInventoryUnitWithCostume> troop) => troop.Sum(static hero => hero.BattlePower);

    private bool WalkOn()
    {
        if (_server.Look(static player => CampaignProgress.Next(player)) is not { } stage) return false;
        var troop = Troop(isCareful: _defeats % 2 == 1);
        if (_wall.StageId != stage.Id)
        {
            (_wall, _defeats, _powerAtDefeat) = (new Diary.Wall(stage.Id, Today, false), 0, 0);
            _chances.Add(Enumerable.Range(1, Rehearsals).Count(seed => WouldWin(stage, troop, seed)) / (double)Rehearsals);
        }

        if (_defeats >= DefeatsPerSitting && Power(troop) < _powerAtDefeat * Stronger && _wall.LastTry == Today) return false;
        if (_wall.LastTry != Today || Power(troop) >= _powerAtDefeat * Stronger) _defeats = 0;
        var deck = new RoadApi.Deck { HeroIds = troop.ConvertAll(static hero => hero.Id) };
        if (_server.Send(CampaignApi.PrepareStage, new RoadApi.StagePrepareRequest { Deck = deck, StageId = stage.Id }) == null) return false;
        _energyForRoad += stage.ApCost;
        var fight = Fight<CampaignStageManager>(
            troop, (battle, heroes) => battle.InitializeNormalStage(stage.Id, 1, heroes), isNewcomer: stage.Chapter == 1 && stage.Stage <= NewcomerStages);
        if (fight.IsWon)
        {
            _server.Send(CampaignApi.ClearStage, new RoadApi.StageClearRequest { Deck = deck, StageId = stage.Id });
            _wall = default;
            return true;
        }

        _server.Send(CampaignApi.FailStage, new RoadApi.StageFailRequest { Deck = deck, StageId = stage.Id });
        _defeats++;
        _powerAtDefeat = Power(troop);
        _wall = _wall with { LastTry = Today, IsLost = true };
        return true;
    }

    private bool WouldWin(CampaignData stage, List<HeroInventoryUnitWithCostume> troop, int seed)
    {
        var battle = _player.Play<CampaignStageManager>(troop, seed, (battle, heroes) => battle.InitializeNormalStage(stage.Id, 1, heroes));
        bool isWon = !battle.Failed;
        Trooper.Leave(battle);
        return isWon;
    }

    private bool ClimbOn() => Climb(isAgain: false);

    private bool ClimbTower() => Climb(isAgain: true);

    /// <summary>The next floor of the season.</summary>
    /// <param name="isAgain">Whether he also plays the last one again where the next is too hard.</param>
    private bool Climb(bool isAgain)
    {
        var floors = Tables.TowerRepository.GetTowerDatas();
        int won = _server.Look(static player => UnlockFeature.IsOpen(player, ContentsType.ChallengeTower) ? TowerFeature.Climb(player).Floors.Count : -1);
        if (won < 0) return false;
        var troop = Troop();
        int next = Math.Min(won, floors.Count - 1);
        if (next > 0 && next == _floorLost && Power(troop) < _floorPower * Stronger) next--;
        if (next < won && !isAgain) return false;
        var floor = floors[next];
        var deck = new TowerApi.Deck { HeroIds = troop.ConvertAll(static hero => hero.Id) };
        if (_server.Send(ChallengeTowerApi.Prepare, new TowerApi.StagePrepareRequest { Deck = deck, StageId = floor.Id }) == null) return false;
        var fight = Fight<ChallengeTowerStageManager>(troop, (battle, heroes) => battle.Initialize(floor.Id, heroes));
        if (fight.IsWon)
        {
            _highestFloor = Math.Max(_highestFloor, floor.StageNum);
            _server.Send(ChallengeTowerApi.UpdateClear, new TowerApi.StageClearRequest { Deck = deck, StageId = floor.Id, InGameVerificationLog = fight.Log });
            return true;
        }

        _server.Send(ChallengeTowerApi.Fail, new TowerApi.StageFailRequest { Deck = deck, StageId = floor.Id });
        if (next == won) (_floorLost, _floorPower) = (next, Power(troop));
        return true;
    }

    /// <summary>First with the day's tickets, then with the energy that the road leaves him.</summary>
    private bool VisitIsland()
    {
        int stageId = _server.Look(player =>
        {
            if (!UnlockFeature.IsOpen(player, ContentsType.SkyIsland)) return 0;
            var open = new IslandSchedule(player.Call).Open.Select(visit => (Visit: visit, Island: Tables.SkyIslandRepository.GetOrThrow(visit.Id)))
                .OrderBy(static place => place.Island.ApCurrencyId == Currencies.CampaignEnergy)
                .FirstOrDefault(place => player.Energies.Count(place.Island.ApCurrencyId) >= Tables.SkyIslandStageRepository.GetOrThrow(place.Island.MinStageId).ApCost);
            return open.Island == null ? 0 : Math.Min(open.Island.MaxStageId, open.Island.MinStageId + new IslandVisits(player).Enter(open.Visit).ClearedStages.Count);
        });
        if (stageId == 0) return false;
        var troop = Troop();
        var island = Tables.SkyIslandRepository.GetByStageId(stageId)!;
        var (lost, power) = _islandDefeats.GetValueOrDefault(island.Id);
        if (stageId == lost && stageId > island.MinStageId && Power(troop) < power * Stronger) stageId--;
        if (FightOnIsland(stageId, troop) is not { } isWon) return false;
        if (!isWon) _islandDefeats[island.Id] = (stageId, Power(troop));
        return true;
    }

    /// <summary>
    /// Before he puts the game away he sends his troop on a run: it fights alone on the last stage of the islands that he has won, until the energy is used up
    /// or it is beaten. For the road he keeps as much as it took this time.
    /// </summary>
    private void LeaveRun()
    {
        double secondsLeft = _secondsLeft;
        while (_server.Look(FindRun) is var stageId and not 0 && FightOnIsland(stageId, Troop()) == true)
        {
        }

        _secondsLeft = secondsLeft;
    }

    /// <summary>Only what was won by hand can be run, and the island begins anew each week.</summary>
    private void WinFirstOnIsland()
    {
        if (_server.Look(static player => UnlockFeature.IsOpen(player, ContentsType.SkyIsland) && LastOnIsland(player) == null)) VisitIsland();
    }

    private int FindRun(Player player) =>
        LastOnIsland(player) is { } stage && stage.ApCost <= player.Energies.Count(Currencies.CampaignEnergy) - _energyForRoad ? stage.Id : 0;

    private static SkyIslandStageData? LastOnIsland(Player player) => new IslandVisits(player).ClearedStages
        .Where(static id => Tables.SkyIslandRepository.GetByStageId(id)!.ApCurrencyId == Currencies.CampaignEnergy)
        .Select(Tables.SkyIslandStageRepository.GetOrThrow).MaxBy(static stage => stage.Id);

    /// <returns>Whether he won, or null when he was not let in.</returns>
    private bool? FightOnIsland(int stageId, List<HeroInventoryUnitWithCostume> troop)
    {
        var deck = new IslandApi.Deck { HeroIds = troop.ConvertAll(static hero => hero.Id) };
        if (_server.Send(SkyislandApi.PrepareStage, new IslandApi.StagePrepareRequest { Deck = deck, StageId = stageId }) == null) return null;
        var fight = Fight<SkyIslandStageManager>(troop, (battle, heroes) => battle.Initialize(stageId, 1, heroes, []));
        if (fight.IsWon) _server.Send(SkyislandApi.ClearStage, new IslandApi.StageClearRequest { Deck = deck, StageId = stageId, InGameVerificationLog = fight.Log });
        else _server.Send(SkyislandApi.FailStage, new IslandApi.StageFailRequest { Deck = deck, StageId = stageId });
        return fight.IsWon;
    }

    private bool FightLeague()
    {
        if (!_server.Look(static player => UnlockFeature.IsOpen(player, ContentsType.LeagueWar))) return false;
        if (_server.Ask(LeagueApi.GetLobbyV2, NewId) is not { } lobby) return false;
        if (_server.Ask(LeagueApi.GetMatchedInfo)?.Opponents is not [var rival, ..]) return false;
        var troop = Troop();
        var deck = new LeagueRecords.Deck { HeroIds = troop.ConvertAll(static hero => hero.Id) };
        if (_server.Send(LeagueApi.LeaguePrepare, new LeagueRecords.LeaguePrepareRequest { OpponentId = rival.Id, Deck = deck }) is not { } match) return false;
        var league = Tables.LeagueWarRepository.LeagueTypeToData[(LeagueType)((int)lobby.LeagueUser!.LeagueType + 1)];
        var fight = Fight<LeagueWarStageManager>(troop, (battle, heroes) => battle.Initialize(league, heroes, rival.Deck!.CostumedHeroes, _server.FatesOf(rival.UniqueId)));
        _server.Send(LeagueApi.LeagueResult, new LeagueRecords.LeagueResultRequest { OpponentId = match.OpponentId, HasWin = fight.IsWon, InGameVerificationLog = fight.Log });
        return true;
    }
}

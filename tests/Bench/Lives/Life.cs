using LocalServer;
using LocalServer.Campaign;
using LocalServer.Missions;
using Battle.Tests.Soak;
using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Shell;
using QvApiModels.Endpoints;
using QvApiModels.Hero;
using QvApiModels.InGameVerifier;
using QvApiModels.Member;
using QvMetaTable;
using QvMetaTable.Tables;

namespace Bench.Lives;

/// <summary>
/// Somebody who plays from his first day on by the server's rules. He fights real battles with his own heroes, which take the time that they take a
/// player, and otherwise does what such players do. What he leaves out: helpers and their boosts, the presents of fates and rankings, the guild's wars,
/// the top honour and the mini-game.
/// </summary>
internal sealed partial class Life : IDisposable
{
    /// <summary>A Monday.</summary>
    private static readonly DateTimeOffset FirstDay = new(2027, 1, 4, 0, 0, 0, TimeSpan.Zero);

    private const double SecondsPerTurn = 5.5;
    private const double SecondsAroundBattle = 30;
    private const double SecondsOfRaid = 180;
    private const double SecondsToArrive = 15;
    private const double SecondsForChores = 20;

    /// <summary>The prologue, the lessons and the first stories.</summary>
    private const double SecondsOfFirstStories = 900;

    /// <summary>More than anybody fights in a year.</summary>
    private const int BattlesOfLife = 100_000;

    private readonly Habit _habit;
    private readonly OwnServer _server;
    private readonly int _firstSeed;
    private readonly Trooper _newcomer = new(isNewcomer: true);
    private readonly Trooper _player = new(isNewcomer: false);
    private double _secondsLeft;
    private int _battles;

    /// <param name="luck">Another number gives other boards, draws and gifts.</param>
    public Life(Habit habit, int luck)
    {
        _habit = habit;
        _firstSeed = luck * BattlesOfLife;
        _server = new OwnServer(FirstDay, $"{habit.Name}{luck}");
        _server.Send(MemberApi.Register, new RegisterRequest { Nickname = "Somebody" });
    }

    private static MetaTableService Tables => GameService.Instance.MetaTableManager.MetaTableService;

    private static string NewId => Guid.NewGuid().ToString();

    public Diary Live(int days)
    {
        var diary = new Diary(_habit, FirstDay, days);
        for (int day = 0; day < days; day++)
        {
            foreach (var (hour, minutes) in _habit.Sittings)
            {
                _server.WaitUntil(FirstDay.AddDays(day).AddHours(hour));
                Sit(minutes, diary);
            }

            diary.Write(day, _server.Look(Describe), _wall);
        }

        diary.Close(_server.CloseAndReadLedger(), _chances, _server.Refusals);
        return diary;
    }

    public void Dispose() => _server.Dispose();

    private static UnitData Unit(HeroInventoryUnit hero) => Tables.UnitRepository.GetOrThrow(hero.UnitMetaId);

    private Diary.Page Describe(Player player)
    {
        var levels = player.Heroes.All.Select(static hero => hero.Level).OrderDescending().ToList();
        return new Diary.Page(
            Tables.CampaignRepository.GetValues().Count(stage => stage.Id <= player.State<CampaignState>().ClearedStageId),
            player.Level, player.Heroes.Power, levels.Take(5).Average(), levels.Count, levels.Count(static level => level >= 40),
            levels.Count + player.Level + player.Heroes.Helpers.Count + player.Heroes.All.Sum(static hero => hero.PromoteCount + (hero.IsAwaken ? 1 : 0))
                + player.State<AchievementState>().StepByGroup.Values.Sum(),
            _highestFloor,
            (double)player.Energies.Count(LocalServer.Inventory.Currencies.CampaignEnergy) / player.Energies.Capacity(LocalServer.Inventory.Currencies.CampaignEnergy));
    }

    private void Sit(int minutes, Diary diary)
    {
        (_secondsLeft, _energyForRoad) = (minutes * 60, 0);
        _server.Enter();
        Pass(_battles == 0 ? Math.Min(SecondsOfFirstStories, _secondsLeft / 2) : SecondsToArrive);
        DoChores(diary);
        WinFirstOnIsland();
        var games = Games.ToList();
        while (_secondsLeft > 0 && games.Count > 0)
        {
            // On with the road and then with the tower as long as they lead on, then a little of everything.
            var game = games[0];
            if (!game())
            {
                games.Remove(game);
            }
            else if (game != Games[0] && game != Games[1])
            {
                games.Remove(game);
                games.Add(game);
            }

            Grow(diary);
        }

        DoChores(diary);
        LeaveRun();
    }

    private void DoChores(Diary diary)
    {
        CollectGifts();
        KeepMarket();
        SendExpeditions();
        VisitGuild();
        VisitParade();
        Buy();
        OpenBag();
        Draw();
        HandDown();
        Grow(diary);
        ChangePassives();
        Pass(SecondsForChores);
    }

    /// <summary>The game asks the server every minute, which counts the time by that.</summary>
    private void Pass(double seconds)
    {
        _secondsLeft -= seconds;
        for (; seconds > 0; seconds -= 60)
        {
            _server.Pass(TimeSpan.FromSeconds(Math.Min(60, seconds)));
            _server.Ask(MissionApi.EventAccessTimeTouch, false);
        }
    }

    /// <summary>Fights a real battle, in the time that it takes.</summary>
    /// <param name="read">What else the battle tells, before it is gone.</param>
    /// <param name="maxTurns">Where the battle has a clock: how many turns he has time for.</param>
    private Outcome Fight<T>(
        List<HeroInventoryUnitWithCostume> troop, Action<T, List<HeroInventoryUnitWithCostume>> begin, Action<T>? read = null, bool isNewcomer = false, int maxTurns = int.MaxValue)
        where T : IngameStageManager, new()
    {
        var battle = (isNewcomer ? _newcomer : _player).Play(troop, _firstSeed + ++_battles, begin, maxTurns);
        int turns = battle.BattleLog.GetTurn(ExtractType.Total);
        var outcome = new Outcome(!battle.Failed, new InGameVerificationLog
        {
            Steps = [.. Enumerable.Range(0, Math.Max(1, turns)).Select(static _ => new InGameStep { CommandType = InputCommandType.SwapBlock, Value1 = 1, Value2 = 2 })],
            BlockDestroyCount = Enumerable.Range((int)QvCore.Puzzle.Common.BlockType.Red, 5).Sum(color => battle.BattleLog.GetRemovedCount(ExtractType.Total, (QvCore.Puzzle.Common.BlockType)color)),
            MaxCombo = battle.BattleLog.GetCombo(ExtractType.Total),
            BattlePowers = (uint)troop.Sum(static hero => hero.BattlePower),
            DeathCount = troop.Count - battle.TeamManager.GetAliveUnits(TeamType.Card).Count,
        });
        read?.Invoke(battle);
        Trooper.Leave(battle);
        Pass((turns * SecondsPerTurn) + SecondsAroundBattle);
        return outcome;
    }

    private readonly record struct Outcome(bool IsWon, InGameVerificationLog Log);
}

using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Skills;
using Game.Services;
using QvApiModels.SkyIsland;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;
using QvEngine.Routines;

namespace Game.Battle.Units;

/// <summary>
/// The clowns' island. Each clown on the board is after one of the heroes, and curses him when nobody stops it in time; curses last beyond the battle.
/// And whatever falls makes the clowns madder.
/// </summary>
public sealed class CircusIslandInfluencer : Influencer
{
    public const int MaxMadness = 50;

    /// <summary>Whoever has come so far is spared by the clowns, and stays at home until the island comes again.</summary>
    public const int MaxCurseStep = 2;

    private readonly IngameStageManager _battle;
    private readonly List<CursedHero> _curses;
    private readonly Action _onCursed;
    private readonly IDisposable _registration;

    /// <summary>The clowns on the board, by their blocks, and whom each is after.</summary>
    private readonly Dictionary<uint, UnitBase> _victims = [];
    private int _madness;
    private int _lastMadness;

    /// <param name="curses">Those that the heroes have brought along. New ones are added.</param>
    /// <param name="onCursed">Hears of new ones.</param>
    public CircusIslandInfluencer(IngameStageManager battle, List<CursedHero> curses, Action onCursed)
    {
        (_battle, _curses, _onCursed) = (battle, curses, onCursed);
        _registration = battle.Match3GameSystem.MessageDelivery.RegistReceiver<QVMsgBlockDestroyInfoList>(OnBlocksDestroyed);
        battle.EventManager.AddEvent(EventClassType.InGame, TeamManager.OnUnitDead, OnUnitDie);
        battle.Show.ShowMadness(0);
    }

    private IEnumerable<UnitBase> Heroes => _battle.TeamManager.GetUnits(TeamType.Card);

    public override void Clear()
    {
        _registration.Dispose();
        _battle.EventManager.RemoveEvent(TeamManager.OnUnitDead, OnUnitDie);
    }

    /// <summary>New clowns choose their victims, the fallen too.</summary>
    public override IEnumerator CardTeamPhaseStart()
    {
        foreach (var block in _battle.Match3GameSystem.Board.BlockList)
        {
            if (block.GetBlockTypeExt() != BlockTypeExt.ColorClown) continue;
            if (!_victims.TryGetValue(block.GetID(), out var victim))
            {
                UnitBase[] free = [.. Heroes.Where(hero => GetCurseStep(hero) < MaxCurseStep && !_victims.ContainsValue(hero))];
                if (free.Length == 0) continue;
                _victims[block.GetID()] = victim = free[_battle.Dice.Next(free.Length)];
            }

            _battle.Show.ShowClown(victim, block.GetBlockType(), block.GimmickCurrTurn);
        }

        ShowCurses();
        yield break;
    }

    /// <summary>The madder they have become in this turn, the more they harm.</summary>
    public override IEnumerator EndTurn()
    {
        int added = _madness - _lastMadness;
        _lastMadness = _madness;
        return added > 0 ? Act("skyislandblocks_clown_madness_1", 0, added) : base.EndTurn();
    }

    private void OnBlocksDestroyed(QVMsgBlockDestroyInfoList message)
    {
        bool isCursed = false;
        foreach (var clown in message.BlockDestroyInfos.Where(static info => info.BlockExtType == BlockTypeExt.ColorClown).DistinctBy(static info => info.BlockId))
        {
            AddMadness();
            if (!_victims.Remove(clown.BlockId, out var victim)) continue;
            _battle.Show.ShowClown(victim, clown.BlockType, leftTurn: -1);
            if (clown.CurrRemainTurn > 0) continue;
            AddCurse(victim);
            isCursed = true;
            _battle.StartRoutine(ShowLater(clown.DelayTime, Act("skyislandblocks_clown_curse_1", victim.UId, factor: 1)));
        }

        if (!isCursed) return;
        ShowCurses();
        _onCursed();
    }

    private void OnUnitDie(string text, long uId, long second, float third, float fourth) => AddMadness();

    private void AddMadness()
    {
        _madness = Math.Min(_madness + 1, MaxMadness);
        _battle.Show.ShowMadness(_madness);
    }

    private int GetCurseStep(UnitBase hero) => _curses.Find(curse => curse.HeroMetaId == hero.MetaId)?.Amount ?? 0;

    private void AddCurse(UnitBase hero)
    {
        if (_curses.Find(curse => curse.HeroMetaId == hero.MetaId) is { } known) known.Amount++;
        else _curses.Add(new CursedHero { HeroMetaId = hero.MetaId, Amount = 1 });
    }

    private void ShowCurses()
    {
        foreach (var hero in Heroes) _battle.Show.ShowCurse(hero, GetCurseStep(hero));
    }

    /// <summary>A curse acts at once, and is seen when its clown goes.</summary>
    private static IEnumerator ShowLater(float seconds, IEnumerator show)
    {
        if (seconds > 0) yield return Wait.Seconds(seconds);
        yield return show;
    }

    /// <param name="victimId">0 where nobody in particular is meant.</param>
    /// <param name="factor">How many times over.</param>
    private IEnumerator Act(string set, long victimId, int factor)
    {
        var function = _battle.Tables.FunctionSetCustomRepository.Get(set).SkillFunctions[0].Clone();
        for (int i = 1; i <= 2; i++) function.SetValue(i, function.Values[i] * factor);
        var hits = IngameUtil.ApplyFunction(_battle.GetTargetInfo(0, victimId), HitRecord.StageEffect, function);
        foreach (var hit in hits) hit.FunctionOutputs.ForEach(hit.Target.AddFunction);
        return _battle.ShowStageHits([new FunctionHits(function, hits)]);
    }
}

using System.Collections;
using Game.Battle.Effects;
using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Units;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvMetaTable.Custom;

namespace Battle.Tests.Soak;

/// <summary>Sees all that a battle shows, in the order in which the game shows it, and keeps the health that a player would read off the bars.</summary>
internal sealed class Books : BattleShow
{
    private readonly List<Bar> _bars = [];

    /// <summary>What did not agree.</summary>
    public List<string> Faults { get; } = [];

    public override UIUnitBase CreateView(UnitBase unit)
    {
        var bar = new GameObject($"Unit {unit.UId}").Add<Bar>();
        (bar.Unit, bar.Books) = (unit, this);
        bar.Read();
        _bars.Add(bar);
        return bar;
    }

    public override IEnumerator BlockAttack(QFBlockDestroyProcess block, IReadOnlyList<BlockHitInfo> hits) => All(hits);

    public override IEnumerator StripeAttack(BlockAttack stripe, int y, float seconds, IReadOnlyList<BlockHitInfo> hits) => All(hits);

    public override IEnumerator BlockShot(UnitBase caster, QVMsgBlockExecute shot, IReadOnlyList<HitInfo> hits) => All(hits);

    public override IEnumerator Boost(string? fx, UIHelperUnit helper, IReadOnlyList<HitInfo> hits) => All(hits);

    public override IEnumerator Hit(string? fx, IReadOnlyList<HitInfo> hits, UnitBase caster)
    {
        foreach (var hit in hits) See(hit);
        yield break;
    }

    public override IEnumerator AnotherHit(HitInfo hit)
    {
        SeeAnswers(hit);
        yield break;
    }

    public void Close()
    {
        foreach (var bar in _bars)
        {
            if (bar != null) bar.GameObject.Destroy();
        }
    }

    private static IEnumerator All(IReadOnlyList<HitInfo> hits)
    {
        foreach (var hit in hits) See(hit);
        foreach (var hit in hits) SeeAnswers(hit);
        yield break;
    }

    /// <summary>Nothing takes time here: what is shown is seen within the same step.</summary>
    private static void See(HitInfo hit)
    {
        hit.Target.Battle.Runner.StartRoutine(hit.UIHit());
        foreach (var added in hit.AddedHits) See(added.Hit);
        foreach (var back in hit.CasterHits) See(back.Hit);
    }

    private static void SeeAnswers(HitInfo hit)
    {
        foreach (var added in hit.AddedHits) SeeAnswers(added.Hit);
        foreach (var back in hit.CasterHits) SeeAnswers(back.Hit);
        foreach (var another in hit.AnotherHits)
        {
            foreach (var answer in another.Hits) See(answer);
            foreach (var answer in another.Hits) SeeAnswers(answer);
        }
    }

    /// <summary>A health bar.</summary>
    private sealed class Bar : UIUnitBase
    {
        private readonly List<string> _seen = [];
        private long _health;

        public UnitBase Unit { get; set; } = null!;

        public Books Books { get; set; } = null!;

        public void Read() => _health = Unit.CurrentHp;

        /// <summary>At the end of a turn all has been seen, and the bar must say what is true. A boss in his next shape begins anew.</summary>
        public override void InitHp(long curHp, long maxHp)
        {
            bool isAllSeen = Unit.Battle is IngameStageManager { BattleState: eBattleState.EndTurn } && curHp > 0;
            if (isAllSeen && _health != curHp) Books.Faults.Add($"{Unit.MyTeamType} {Unit.MetaId}: after {string.Join(", ", _seen)} the bar says {_health}, but the unit has {curHp} of {maxHp}");
            _health = curHp;
            _seen.Clear();
        }

        public override void SetHp(long curHp, long maxHp, long curSp, long maxSp) => InitHp(curHp, maxHp);

        public override void AddHp(long addedHp, long curHp, long maxHp, long addedSp, long curSp, long maxSp)
        {
            _health += addedHp;
            _seen.Add($"{addedHp}");
        }

        public override void Revive(long addedHp, long curHp, long maxHp, long curMp, long maxMp)
        {
            base.Revive(addedHp, curHp, maxHp, curMp, maxMp);
            _health = curHp;
            _seen.Add($"up with {curHp}");
        }

        public override IEnumerator UseSkill(ActiveSkillType skillType, IReadOnlyList<FxHits> funcHits)
        {
            foreach (var (fx, hits) in funcHits) yield return Books.Hit(fx, hits, Unit);
        }

        public override IEnumerator InvokeFunction(SkillFunctionCustomData function, IReadOnlyList<HitInfo> hits) => All(hits);
    }
}

using System.Collections;
using Game.Battle.Effects;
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
        foreach (var hit in hits)
        {
            yield return hit.UIHit();
            foreach (var added in hit.AddedHits) yield return added.Hit.UIHit();
            foreach (var back in hit.CasterHits) yield return Hit(null, [back.Hit], hit.Target);
        }
    }

    public override IEnumerator AnotherHit(HitInfo hit)
    {
        foreach (var added in hit.AddedHits) yield return AnotherHit(added.Hit);
        foreach (var back in hit.CasterHits) yield return AnotherHit(back.Hit);
        foreach (var another in hit.AnotherHits) yield return All(another.Hits);
    }

    public void Close()
    {
        foreach (var bar in _bars)
        {
            if (bar != null) bar.GameObject.Destroy();
        }
    }

    private IEnumerator All(IReadOnlyList<HitInfo> hits)
    {
        if (hits.Count > 0) yield return Hit(null, hits, hits[0].Target);
        foreach (var hit in hits) yield return AnotherHit(hit);
    }

    /// <summary>A health bar.</summary>
    private sealed class Bar : UIUnitBase
    {
        private readonly List<string> _seen = [];
        private long _health;

        /// <summary>Who gets up is shown with all that has happened to him since, so that the rest of the turn does not add up.</summary>
        private bool _isRevived;

        public UnitBase Unit { get; set; } = null!;

        public Books Books { get; set; } = null!;

        public void Read() => _health = Unit.CurrentHp;

        /// <summary>The end of a turn: now all has been seen, and the bar must say what is true.</summary>
        public override void InitHp(long curHp, long maxHp)
        {
            if (_health != curHp && !_isRevived) Books.Faults.Add($"{Unit.MyTeamType} {Unit.MetaId}: after {string.Join(", ", _seen)} the bar says {_health}, but the unit has {curHp} of {maxHp}");
            _health = curHp;
            _isRevived = false;
            _seen.Clear();
        }

        public override void AddHp(long addedHp, long curHp, long maxHp, long addedSp, long curSp, long maxSp)
        {
            _health += addedHp;
            _seen.Add($"{addedHp}");
        }

        public override void Revive(long addedHp, long curHp, long maxHp, long curMp, long maxMp)
        {
            base.Revive(addedHp, curHp, maxHp, curMp, maxMp);
            _isRevived = true;
        }

        public override IEnumerator UseSkill(ActiveSkillType skillType, IReadOnlyList<FxHits> funcHits)
        {
            foreach (var (fx, hits) in funcHits) yield return Books.Hit(fx, hits, Unit);
        }

        public override IEnumerator InvokeFunction(SkillFunctionCustomData function, IReadOnlyList<HitInfo> hits) => Books.All(hits);
    }
}

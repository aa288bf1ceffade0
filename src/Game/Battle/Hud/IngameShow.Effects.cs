using System.Collections;
using System.Numerics;
using Game.Battle.Effects;
using Game.Battle.Skills;
using Game.Battle.Units;
using QvCore.Puzzle.Common;

namespace Game.Battle.Hud;

/// <content>What is seen between the units. Each show is a routine of its own: one that fails ends there, and the battle goes on.</content>
public sealed partial class IngameShow
{
    private readonly BlockFx _blocks = new(new FxUtils(view.Canvas), board);

    public override IEnumerator Play(string? fx, UnitBase unit) => _blocks.Skills.Play(fx, unit);

    public override IEnumerator Hit(string? fx, IReadOnlyList<HitInfo> hits, UnitBase caster) => Alone(_blocks.Skills.Hit(fx, hits, new FxCaster(caster)));

    public override IEnumerator AnotherHit(HitInfo hit) => Alone(_blocks.Skills.AnotherHit(hit));

    public override IEnumerator Boost(string? fx, UIHelperUnit helper, IReadOnlyList<HitInfo> hits) =>
        Alone(_blocks.Skills.Hit(fx, hits, new FxCaster(null, helper.Transform.Position)));

    public override void ShowHeal(UnitBase unit, long heal) => _blocks.Skills.Numbers.Show(unit.UI, HitLook.Heal, heal);

    public override void FlyMana(BlockType blockType, Vector2 startPos, UnitBase hero, Action arrived) =>
        view.StartRoutine(_blocks.FlyMana(blockType, startPos, hero, arrived));

    public override IEnumerator BlockAttack(QFBlockDestroyProcess block, IReadOnlyList<BlockHitInfo> hits) => _blocks.Attack(block, hits);

    public override IEnumerator StripeAttack(BlockAttack stripe, int y, float seconds, IReadOnlyList<BlockHitInfo> hits) => _blocks.Stripe(stripe, seconds, hits);

    private IEnumerator Alone(IEnumerator show)
    {
        yield return view.StartRoutine(show);
    }
}

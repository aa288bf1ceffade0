using System.Collections;
using System.Numerics;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Units;
using Game.Board;
using Game.Board.Views;
using Game.Services;
using Game.Services.Sounds;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Battle.Effects;

/// <summary>What flies from the board to the enemies, and how it arrives there.</summary>
internal sealed class BlockFx(FxUtils skills, QVClientPuzzleSystem board)
{
    private const string SoundFolder = "Sounds/Ingame/";
    private const float StartSpeed = 1100;
    private const float Acceleration = 7000;
    private const float MaxSpeed = 3200;
    private const float HomingSeconds = 0.45f;
    private const float SquareScale = 1.3f;
    private const float NumberDelay = 0.3f;

    /// <summary>Until the light of a skill's row has left the board and comes back over the field.</summary>
    private const float SecondsToField = 0.3f;

    /// <summary>An even hit, a weak one, and strong ones in the order of the colours.</summary>
    internal static readonly string[] Sparks =
    [
        .. new[] { "normal", "weak", "strong_red", "strong_green", "strong_purple", "strong_yellow", "strong_blue" }
            .Select(static name => "Fx/FX_Ingame_UI/FX_Block_Hit/fx_block_hit_" + name),
    ];

    /// <summary>The blows that are on their way, by whom they will hit. Who has no health left falls with the last of them.</summary>
    private readonly Dictionary<UnitBase, int> _flying = [];

    public FxUtils Skills => skills;

    private IngameFx Fx => skills.Fx;

    public IEnumerator Attack(QFBlockDestroyProcess block, IReadOnlyList<BlockHitInfo> hits)
    {
        Expect(hits, 1);
        var left = new List<BlockHitInfo>(hits);
        var arriving = hits.Count > 0 ? new EnumeratorThread(hits[0].Target.Battle.Runner) : null;
        try
        {
            if (!board.CellPosCalculator.HasBoard) yield break;
            var from = board.GetBlockCoordPos(block.CoordX, block.CoordY);
            if (block.DamageType == BlockCategory.Line2x2) from = (from + board.GetBlockCoordPos(block.CoordX + 1, block.CoordY + 1)) / 2;
            if (block.DamageType is BlockCategory.Missile or BlockCategory.DevilArrow) yield return Home(block, from, left);
            else yield return Rise(block, from, left, arriving);

            // Those whom the light has not met.
            for (; left.Count > 0; left.RemoveAt(0)) Arrive(left[0], block.BlockType, GetHitPos(left[0], block.DamageType), arriving!);
        }
        finally
        {
            Expect(left, -1);
        }

        if (arriving != null) yield return arriving.Wait();
    }

    /// <summary>A whole column strikes all who stand above it, and a whole row everybody.</summary>
    /// <param name="y">Its row. Three rows that strike at once have three lights.</param>
    public IEnumerator Stripe(BlockAttack stripe, int y, float seconds, IReadOnlyList<BlockHitInfo> hits)
    {
        const float SecondsPerHit = 0.05f;
        bool isOfSkill = stripe.ExtType is BlockTypeExt.VenakaHorizontal or BlockTypeExt.VenakaVertical;
        if (hits.Count == 0 && !isOfSkill) yield break;
        Expect(hits, 1);
        if (seconds > 0) yield return Wait.Seconds(seconds);
        if (isOfSkill) SweepBoard(stripe, y);
        if (hits.Count == 0) yield break;
        var arriving = new EnumeratorThread(hits[0].Target.Battle.Runner);
        if (stripe.ExtType is BlockTypeExt.Horizontal or BlockTypeExt.VenakaHorizontal)
        {
            if (isOfSkill) yield return Wait.Seconds(SecondsToField);
            yield return Sweep(isOfSkill ? "Fx/Battle/StarfallLight" : "UI/Ingame/BlockStripesEffect", stripe.Type, y, hits, arriving);
        }
        else
        {
            foreach (var hit in hits)
            {
                Arrive(hit, stripe.Type, hit.Target.UI.CenterPos, arriving);
                yield return Wait.Seconds(SecondsPerHit);
            }
        }

        yield return arriving.Wait();
    }

    /// <summary>Mana, on its way to a hero.</summary>
    public IEnumerator FlyMana(BlockType type, Vector2 from, float delay, UnitBase hero, Action arrived)
    {
        const float Seconds = 0.6f;
        try
        {
            if (delay > 0) yield return Wait.Seconds(delay);
            if (Fx.Prepare(LayoutLibrary.Load("UI/Ingame/Default_Pang").Template, from, CanvasLayer.Fx, ReqType.UnLimit) is not { } mana) yield break;
            mana.Get<PangEffect>()!.SetColor(QvClientPuzzlePropertyData.Instance.GetEffectBlockTypeColor(type));
            yield return Fx.Fly(mana, hero.UI.InBoundPos, Seconds);
        }
        finally
        {
            arrived();
        }
    }

    private static Vector2 GetHitPos(HitInfo hit, BlockCategory category) => hit.Target.UI.GetBlockHitPos(category, hit is BlockHitInfo { Attack.X: var x } ? x : 0);

    /// <summary>A light, or something that heals: it waits at its block for its turn, flies straight up and meets whom it passes.</summary>
    private IEnumerator Rise(QFBlockDestroyProcess block, Vector2 from, List<BlockHitInfo> left, EnumeratorThread? arriving)
    {
        string layout = block.DamageType switch
        {
            BlockCategory.ButterflyHeal => "UIButterflyBlockHealFx",
            BlockCategory.EggHeal => "UIEggBlockHealFx",
            _ => "UINormalBlockAttackFx",
        };
        var light = Fx.Prepare(LayoutLibrary.Load("UI/Ingame/" + layout).Template, from, CanvasLayer.CardUnitBack, ReqType.UnLimit);
        if (light == null) yield break;
        var bolt = light.Get<UINormalBlockAttackFx>();
        if (bolt != null) bolt.Set(block.BlockType);
        else light.Get<UIBlockAttackFx>()!.Set(QvPuzzleUISpriteUtils.GetBlockIcon(block.BlockType, block.BlockTypeExt));
        light.Transform.Scale = new Vector2(block.DamageType == BlockCategory.Line2x2 ? SquareScale : 1);
        light.SetActive(true);
        var places = left.ConvertAll(hit => GetHitPos(hit, block.DamageType));
        bool hasTargets = left.Count > 0;
        float speed = StartSpeed;
        try
        {
            if (block.FireDelay > 0) yield return Wait.Seconds(block.FireDelay);
            while (light != null && from.Y < Screen.Height / 2f && !(hasTargets && left.Count == 0))
            {
                yield return null;
                speed = Math.Min(speed + (Acceleration * Time.Delta), MaxSpeed);
                from.Y += speed * Time.Delta;
                light.Transform.Position = from;
                for (int i = left.Count - 1; i >= 0; i--)
                {
                    if (places[i].Y > from.Y) continue;
                    var hit = left[i];
                    left.RemoveAt(i);
                    Arrive(hit, block.BlockType, places[i] with { X = float.Lerp(places[i].X, from.X, 0.7f) }, arriving!);
                    places.RemoveAt(i);
                }
            }
        }
        finally
        {
            Fx.Release(light);
        }
    }

    /// <summary>The four blocks of a skill tear through their row or column with a light of their own.</summary>
    private void SweepBoard(BlockAttack stripe, int y)
    {
        if (!board.CellPosCalculator.HasBoard) return;
        var light = Fx.Prepare(LayoutLibrary.Load("Fx/Battle/StarfallSweep").Template, board.GetBlockCoordPos(stripe.X, y), CanvasLayer.Fx, ReqType.New);
        if (light == null) return;
        light.Transform.Rotation = stripe.ExtType == BlockTypeExt.VenakaVertical ? 90 : 0;
        light.Get<BlockStripeSetColors>()!.Set_Colours(stripe.Type, stripe.ExtType);
        light.SetActive(true);
    }

    /// <summary>A light that crosses the field from the right and hits whom it passes.</summary>
    private IEnumerator Sweep(string layout, BlockType type, int row, IReadOnlyList<BlockHitInfo> hits, EnumeratorThread arriving)
    {
        const float Edge = 420, Speed = 2000, RowGap = 60;
        var left = new Queue<BlockHitInfo>(hits.OrderByDescending(static hit => hit.Target.UI.CenterPos.X));
        var place = new Vector2(Edge, hits.Average(static hit => hit.Target.UI.CenterPos.Y) + (((row % 3) - 1) * RowGap));
        var light = Fx.Prepare(LayoutLibrary.Load(layout).Template, place, CanvasLayer.Fx, ReqType.UnLimit);
        if (light != null)
        {
            light.Get<UINormalBlockAttackFx>()!.Set(type);
            light.SetActive(true);
        }

        try
        {
            for (; place.X > -Edge; place.X -= Speed * Time.Delta)
            {
                if (light != null) light.Transform.Position = place;
                while (left.TryPeek(out var hit) && hit.Target.UI.CenterPos.X >= place.X) Arrive(left.Dequeue(), type, hit.Target.UI.CenterPos, arriving);
                yield return null;
            }
        }
        finally
        {
            if (light != null) Fx.Release(light);
        }
    }

    /// <summary>A missile or an arrow finds its target by itself.</summary>
    private IEnumerator Home(QFBlockDestroyProcess block, Vector2 from, List<BlockHitInfo> left)
    {
        if (block.FireDelay > 0) yield return Wait.Seconds(block.FireDelay);
        if (left.Count == 0) yield break;
        string layout = block.DamageType == BlockCategory.Missile ? "UIMissileBlockAttackFx" : "UIArrowBlockAttackFx";
        var flying = Fx.Prepare(LayoutLibrary.Load("UI/Ingame/" + layout).Template, from, CanvasLayer.CardUnitBack, ReqType.UnLimit);
        if (flying == null) yield break;
        var picture = flying.Get<UIBlockAttackFx>()!;
        if (block.DamageType != BlockCategory.DevilArrow) picture.Set(QvPuzzleUISpriteUtils.GetBlockIcon(block.BlockType, block.BlockTypeExt));
        yield return Fx.Fly(flying, GetHitPos(left[0], block.DamageType), HomingSeconds);
    }

    private void Arrive(BlockHitInfo hit, BlockType type, Vector2 place, EnumeratorThread arriving)
    {
        Expect([hit], -1);
        if (hit.Attack.Category is BlockCategory.ButterflyHeal or BlockCategory.EggHeal)
        {
            arriving.Run(skills.Hit(hit.Fx, [hit], new FxCaster(hit.Target)));
            return;
        }

        SoundManager.Play_SoundClipOneInSameTime(SoundFolder, hit.ElementalComparity switch
        {
            ElementalComparity.Advantage => "Ingame_Block_Hit_Strong",
            ElementalComparity.Penalty => "Ingame_Block_Hit_Weak",
            _ => "Ingame_Block_Hit_Normal",
        });
        Fx.Create(GetSpark(hit.ElementalComparity, type), place, CanvasLayer.Fx, ReqType.New);
        hit.Target.Battle.Runner.StartRoutine(ShowNumber(hit));
        arriving.Run(Show(hit));
    }

    /// <summary>First one sees the blow, then what it was worth.</summary>
    private IEnumerator ShowNumber(BlockHitInfo hit)
    {
        yield return Wait.Seconds(NumberDelay);
        if (hit.Target.UI != null) skills.Numbers.Show(hit);
    }

    private static string GetSpark(ElementalComparity comparity, BlockType type) => comparity switch
    {
        ElementalComparity.Equivalent => Sparks[0],
        ElementalComparity.Penalty => Sparks[1],
        _ => Sparks[2 + type - BlockType.Red],
    };

    private IEnumerator Show(BlockHitInfo hit)
    {
        var group = new EnumeratorThread(hit.Target.Battle.Runner);
        group.Run(hit.UIHit());
        foreach (var (path, added) in hit.AddedHits) group.Run(skills.Hit(path, [added], new FxCaster(added.Target)));
        if (hit.CasterHits.Count > 0) group.Run(skills.ToCasterHit([hit]));
        if (hit.Target.IsHpZero && !IsAnybodyExpected()) hit.Target.Battle.RunDeadFx();
        yield return group.Wait();
        yield return skills.AnotherHit(hit);
    }

    private void Expect(IReadOnlyList<BlockHitInfo> hits, int change)
    {
        foreach (var hit in hits) _flying[hit.Target] = _flying.GetValueOrDefault(hit.Target) + change;
    }

    /// <summary>Whether blows still fly at somebody who will fall by them.</summary>
    private bool IsAnybodyExpected()
    {
        foreach (var (unit, count) in _flying)
            if (count > 0 && unit.IsHpZero && !unit.UI.IsDead) return true;
        return false;
    }
}

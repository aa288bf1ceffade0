using System.Collections;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Services;
using QvEngine.Routines;

namespace Game.Battle.Effects;

/// <summary>Shows what a hit has done to its unit: how it reels, its bars, its numbers, and the shares that others get of it.</summary>
/// <param name="playSub">Plays the effect of a hit that another one has caused.</param>
internal sealed class HitShow(HitNumbers numbers, Func<string?, IReadOnlyList<HitInfo>, FxCaster, IEnumerator> playSub)
{
    /// <param name="from">The share of the hit that has been seen before this moment.</param>
    /// <param name="to">The share that has been seen after it.</param>
    public IEnumerator Show(HitInfo hit, float from, float to, float valueDelay)
    {
        var group = new EnumeratorThread(hit.Target.Battle.Runner);
        foreach (var (path, added) in hit.AddedHits)
            if (Slice(added, from, to) is { } share) group.Run(playSub(path, [share], new FxCaster(added.Target)));
        bool isFirst = true;
        foreach (var part in Slice(hit.FunctionOutputs, from, to))
        {
            hit.Target.SetBehaviour(part);
            group.Run(hit.Target.SetFunctionOutput(part));
            if (!HitNumbers.HasNumber(part)) continue;
            if (!isFirst) yield return Wait.Seconds(valueDelay);
            isFirst = false;
            numbers.Show(hit.Target.UI, part);
        }

        yield return group.Wait();
    }

    /// <summary>What others get of a hit comes with each of its blows.</summary>
    private static HitInfo? Slice(HitInfo hit, float from, float to)
    {
        if (from <= 0 && to >= 1) return hit;
        var share = new SkillHitInfo(hit.FunctionType, hit.Target, null);
        share.FunctionOutputs.AddRange(Slice(hit.FunctionOutputs, from, to));
        return share.FunctionOutputs.Count > 0 ? share : null;
    }

    /// <summary>Damage, health and mana come in shares. Whatever else a hit has done is seen with its first blow.</summary>
    internal static List<IFunctionBase> Slice(List<IFunctionBase> outputs, float from, float to)
    {
        if (from <= 0 && to >= 1) return [.. outputs];
        List<IFunctionBase> parts = [];
        foreach (var output in outputs)
        {
            IFunctionBase? share = output switch
            {
                FunctionDamage damage => damage.GetPct(from, to),
                FunctionHeal heal => heal.GetPct(from, to),
                IFunctionManaCharge mana => mana.GetPct(from, to),
                FunctionManaDamage mana => mana.GetPct(from, to),
                _ => null,
            };
            if (share != null) parts.Add(share);
            if (from > 0) continue;
            if (share == null) parts.Add(output);
            else if (output is IFunctionRemoveSEs { RemovedStatusEffects: var removed }) parts.Add(new FunctionRemoveSEs(removed));
        }

        return parts;
    }
}

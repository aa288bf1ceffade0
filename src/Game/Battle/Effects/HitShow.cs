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
        foreach (var output in hit.FunctionOutputs.ToArray())
        {
            if (Slice(output, from, to) is not { } part) continue;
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
        foreach (var output in hit.FunctionOutputs)
            if (Slice(output, from, to) is { } part) share.FunctionOutputs.Add(part);
        return share.FunctionOutputs.Count > 0 ? share : null;
    }

    /// <returns>Null for what comes only with the last share.</returns>
    private static IFunctionBase? Slice(IFunctionBase output, float from, float to) => output switch
    {
        _ when from <= 0 && to >= 1 => output,
        FunctionDamage damage => damage.GetPct(from, to),
        FunctionHeal heal => heal.GetPct(from, to),
        _ => to >= 1 ? output : null,
    };
}

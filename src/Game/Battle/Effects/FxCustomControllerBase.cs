using Game.Battle.Skills;
using QvEngine;

namespace Game.Battle.Effects;

/// <summary>Moves a part of an effect. It stands in the middle of the screen and goes when it says so.</summary>
public abstract class FxCustomControllerBase : Component
{
    public bool FinishedFx { get; private set; }

    internal void Set(FxCaster caster, IReadOnlyList<HitInfo> hits)
    {
        FinishedFx = false;
        Play(caster, hits);
    }

    internal abstract void Play(FxCaster caster, IReadOnlyList<HitInfo> hits);

    protected override void OnHidden() => FinishFx();

    protected void FinishFx() => FinishedFx = true;
}

using System.Collections;
using Game.Battle.Hud;
using Game.Battle.Skills;
using QvEngine.Routines;

namespace Game.Battle.Effects;

/// <summary>Stands on the head of the figure that casts, for a single frame.</summary>
public sealed class RocketeerFieldController : FxCustomControllerBase
{
    internal override void Play(FxCaster caster, IReadOnlyList<HitInfo> hits)
    {
        if (caster.View is UIFieldUnit view) view.Carry(GameObject, "head");
        StartRoutine(EndFrame());
    }

    private IEnumerator EndFrame()
    {
        yield return Wait.EndOfFrame;
        FinishFx();
    }
}

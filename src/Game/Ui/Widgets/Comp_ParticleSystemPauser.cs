using System.Collections;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Routines;

namespace Game.Ui.Widgets;

/// <summary>Freezes all particles below it a while after it is shown, so that an explosion hangs in the air. With 0 seconds it never does.</summary>
public sealed class Comp_ParticleSystemPauser : Component
{
    public float PauseTime { get; set; }

    protected override void OnShown()
    {
        if (PauseTime > 0) StartRoutine(PauseLater());
    }

    private IEnumerator PauseLater()
    {
        yield return Wait.Seconds(PauseTime);
        var emitters = new List<Particles>();
        GameObject.GetAllInChildren(emitters);
        foreach (var emitter in emitters) emitter.Pause(false);
    }
}

using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>The light goes out, one lamp finds the boss, and a sign says who has come.</summary>
public sealed class UIShowBossSpotLight : Component
{
    [Bind] private Transform _panelSpotLight;
    [Bind] private ClipPlayer _animation;

    public bool IsPlaying { get; private set; }

    public void ShowBossDrama(UIUnitBase boss)
    {
        IsPlaying = true;
        GameObject.SetActive(true);
        _panelSpotLight.Position = _panelSpotLight.Position with { X = boss.CenterPos.X };
        _animation.Play();
    }

    public void Hide()
    {
        IsPlaying = false;
        _animation.Stop();
        GameObject.SetActive(false);
    }
}

using System.Collections;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Battle.Hud;

/// <summary>One notice: a sign, and what it is called. It rises for a second and is gone.</summary>
public sealed class UIInvokeEffectSlot : Component
{
    private const float LifeSeconds = 1;

    [Bind] private Image _icon;
    [Bind] private Text _txt;

    public void Set(Sprite? sprite, string text)
    {
        _icon.Sprite = sprite;
        _txt.Value = text;
    }

    protected override void OnShown() => StartRoutine(Live());

    private IEnumerator Live()
    {
        yield return Wait.Seconds(LifeSeconds);
        GameObject.Destroy();
    }
}

using System.Collections;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Battle.Hud;

/// <summary>One notice: a sign, and what it is called. It stands there for a second at most and is gone.</summary>
public sealed class UIInvokeEffectSlot : Component
{
    private const float LifeSeconds = 1;
    private const float SecondsToRead = 0.8f;

    [Bind] private Image _icon;
    [Bind] private Text _txt;
    [Bind] private ClipPlayer _clips;

    public void Set(Sprite? sprite, string text)
    {
        _icon.Sprite = sprite;
        _txt.Value = text;
    }

    /// <summary>The next one wants to be read in the same place. Who is about to go stays.</summary>
    public void GiveWay()
    {
        if (_clips.Current is { Time: < SecondsToRead }) _clips.Play("giveWay");
    }

    protected override void OnShown() => StartRoutine(Live());

    private IEnumerator Live()
    {
        yield return Wait.Seconds(LifeSeconds);
        GameObject.Destroy();
    }
}

using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>Says at a unit which of its effects and skills act, one after another.</summary>
public sealed class UIInvokeEffect : Component
{
    private const float SecondsBetween = 0.45f;

    [Bind] private UIInvokeEffectSlot _effectSlotOrg;

    private readonly Queue<(Sprite? Icon, string Text)> _waiting = new();
    private float _nextIn;

    /// <summary>Something that must be read first stands here for so long.</summary>
    public void Hold(float seconds) => _nextIn = Math.Max(_nextIn, seconds);

    public void Push(Sprite? sprite, string txtShown) => _waiting.Enqueue((sprite, txtShown));

    protected override void OnFrame()
    {
        if (_nextIn > 0) _nextIn -= Time.Delta;
        if (_nextIn > 0 || !_waiting.TryDequeue(out var notice)) return;
        _nextIn = SecondsBetween;
        var slot = _effectSlotOrg.Copy(GameObject);
        slot.Set(notice.Icon, notice.Text);
        slot.GameObject.SetActive(true);
    }
}

using Game.Battle.Flow;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>Says at a unit which of its effects and skills act, one after another.</summary>
public sealed class UIInvokeEffect : Component
{
    private const float SecondsBetween = 0.45f;

    [Bind] private UIInvokeEffectSlot _effectSlotOrg;

    private readonly SequencialProcessor _seqProcessor = new();
    private UIInvokeEffectSlot? _last;
    private float _heldFor;

    /// <summary>Something that must be read first stands here for so long.</summary>
    public void Hold(float seconds) => _heldFor = Math.Max(_heldFor, seconds);

    public void Push(Sprite? sprite, string txtShown) => _seqProcessor.AddProcess(new InvokeProc(this, sprite, txtShown) { LeftTime = SecondsBetween });

    protected override void OnFrame()
    {
        if (_heldFor > 0) _heldFor -= Time.Delta;
        if (_heldFor <= 0 || _seqProcessor.IsRunning) _seqProcessor.OnUpdate(Time.Delta);
    }

    private sealed class InvokeProc(UIInvokeEffect owner, Sprite? icon, string text) : SequenceProcess
    {
        public override void Init()
        {
            if (owner._last != null) owner._last.GiveWay();
            var slot = owner._last = owner._effectSlotOrg.Copy(owner.GameObject);
            slot.Set(icon, text);
            slot.GameObject.SetActive(true);
        }
    }
}

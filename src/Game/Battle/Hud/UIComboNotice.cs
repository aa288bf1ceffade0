using System.Globalization;
using System.Numerics;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>Counts the steps of a cascade, one pop for each, and bows out at the end of the turn.</summary>
public sealed class UIComboNotice : Component
{
    private const float NumberScaleMax = 1.4f;
    private const float NumberScalePerStep = 0.08f;
    private const float FadeSeconds = 0.3f;

    [Bind] private CanvasGroup _panel;
    [Bind] private ClipPlayer _pop;
    [Bind] private Text _txtNumber;

    private IDisposable[] _registrations = [];
    private int _targetShowNumber;
    private int _currentShowNumber;
    private bool _isLast;

    /// <summary>A cascade of several steps is shown off once more before it goes.</summary>
    private bool _isShownOff;

    public void Initialize(QVMessageDelivery messages)
    {
        DontShow();
        Release();
        _registrations =
        [
            messages.RegistReceiver<QVMsgComboIncrease>(combo => RequestShowPerComboCount(combo.MatchComboCount)),
            messages.RegistReceiver<QVMsgSuccessEndTurn>(_ => LastComboShowOnTurnEnd()),
            messages.RegistReceiver<QVMsgEndMatchBlocks>(match =>
            {
                if (!match.IsSuccessMatch) LastComboShowOnTurnEnd();
            }),
        ];
    }

    /// <summary>For who tunes the pops: shows a cascade of so many steps.</summary>
    public void TestShowCombo(int count) => RequestShowPerComboCount(count);

    /// <summary>Ends the turn with what <see cref="TestShowCombo"/> has shown.</summary>
    public void TestLast() => LastComboShowOnTurnEnd();

    protected override void OnFrame()
    {
        if (_pop.IsPlaying()) return;
        if (_currentShowNumber < _targetShowNumber)
        {
            _currentShowNumber++;
            _panel.FadeTo(1, 0);
            _txtNumber.Value = _currentShowNumber.ToString(CultureInfo.InvariantCulture);
            _pop.Transform.Scale = new Vector2(Math.Min(1 + (NumberScalePerStep * _currentShowNumber), NumberScaleMax));
            _pop.Play("pop");
        }
        else if (_isShownOff)
        {
            _isShownOff = false;
            _pop.Play("last");
        }
        else if (_isLast && _targetShowNumber > 0)
        {
            _targetShowNumber = _currentShowNumber = 0;
            _panel.FadeTo(0, FadeSeconds);
        }
    }

    protected override void OnDestroyed() => Release();

    private void RequestShowPerComboCount(int count)
    {
        if (count < 1)
        {
            DontShow();
            return;
        }

        if (_isLast) _currentShowNumber = 0;
        _isLast = _isShownOff = false;
        _targetShowNumber = count;
    }

    /// <summary>The rules have forgotten their count by then, so this goes by its own.</summary>
    private void LastComboShowOnTurnEnd()
    {
        if (_isLast || _targetShowNumber == 0) return;
        _isLast = true;
        _isShownOff = _targetShowNumber > 1;
    }

    private void DontShow()
    {
        _targetShowNumber = _currentShowNumber = 0;
        _isShownOff = false;
        _panel.FadeTo(0, 0);
    }

    private void Release()
    {
        foreach (var registration in _registrations) registration.Dispose();
        _registrations = [];
    }
}

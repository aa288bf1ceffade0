using System.Globalization;
using System.Numerics;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.FindWay;

/// <summary>How many right answers have followed the first one. It springs up at each, and goes when none comes.</summary>
public sealed class FindWayCombo : Component
{
    private const float StaySeconds = 1.5f;

    [Bind] private Text _comboText;
    [Bind] private Vector2 _initSize = new(0.3f);

    public void UpdateCombo(int combo)
    {
        CancelCalls();
        GameObject.SetActive(true);
        _comboText.Value = combo.ToString(CultureInfo.InvariantCulture);
        Transform.Scale = _initSize;
        _ = Transform.ScaleTo(1, 0.4f).SetEase(Ease.OutBack).OnComplete(() => CallLater(StaySeconds, () => GameObject.SetActive(false)));
    }
}

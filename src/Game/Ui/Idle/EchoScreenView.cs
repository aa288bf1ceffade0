using Game.Services.Texts;
using System.Numerics;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Idle;

/// <summary>The veil over the screen while nobody plays, and the circle below the finger that wipes it away.</summary>
public sealed class EchoScreenView : Component
{
    private const float CircleStrength = 0.5f;

    [Bind] private GameObject _goScreen;
    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private Image _imgCircle;
    [Bind] private Text _hint;

    public bool IsHide => !_goScreen.ActiveSelf;

    public void Show()
    {
        // This view is older than the texts.
        _hint.Value = LocalText.GetString("Common_EchoScreen");
        RevertAlpha();
        _goScreen.SetActive(true);
    }

    public void Hide() => _goScreen.SetActive(false);

    public void RevertAlpha()
    {
        SetAlphaFactor(1);
        _imgCircle.GameObject.SetActive(false);
    }

    public void SetAlphaFactor(float factor) => _canvasGroup.Alpha = factor;

    /// <summary>The circle fades faster than the veil that it lies on.</summary>
    public void SetCircleAlpha(float factor) => _imgCircle.Color = _imgCircle.Color.WithAlpha(CircleStrength * factor);

    public void ShowCircle(Vector2 position, float size)
    {
        SetCircleAlpha(1);
        _imgCircle.GameObject.SetActive(true);
        _imgCircle.Transform.Position = position;
        _imgCircle.Transform.Size = new Vector2(size);
    }
}

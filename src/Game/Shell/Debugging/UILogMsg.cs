using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvValues;

namespace Game.Shell.Debugging;

/// <summary>A row of the console. A tap shows where its message came from.</summary>
public sealed class UILogMsg : Component
{
    private static readonly Color Selected = new(0, 0.5f, 1, 0.5f);

    [Bind] private Button _btn;
    [Bind] private Image _bg;
    [Bind] private Text _text;

    public void SetData(DebugData data, Action<UILogMsg, string> click)
    {
        _text.Color = GetColor(data.Type);
        _text.Value = data.String;
        SetBGColor(false);
        _btn.SetClick(() => click(this, data.StackTrace));
    }

    public void SetBGColor(bool enable) => _bg.Color = enable ? Selected : default;

    private static Color GetColor(QVDebugType debugType) => debugType switch
    {
        QVDebugType.Error => new Color(1, 0, 0, 1),
        QVDebugType.Warning => new Color(1, 0.92156863f, 0.015686275f, 1),
        _ => new Color(1, 1, 1, 1),
    };
}

using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Tooltips;

/// <summary>A name, a quiet word about it, and what it does. What is empty takes no room.</summary>
public sealed class NameTitleBodyTooltip : TooltipBase
{
    [Bind] private Text _txtName;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtBody;

    public void Show(string name, string title, string body, TooltipPivotType pivotType, TextAlign bodyAlign, float bodyMaxWidth)
    {
        Set(_txtName, name);
        Set(_txtTitle, title);
        Set(_txtBody, body);
        _txtBody.Align = bodyAlign;
        _txtBody.GameObject.GetOrAdd<LayoutItem>().MaxWidth = bodyMaxWidth;
        Show(pivotType);
    }

    private static void Set(Text label, string text)
    {
        label.GameObject.SetActive(text.Length > 0);
        label.Value = text;
    }
}

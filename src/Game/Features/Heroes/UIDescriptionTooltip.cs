using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>What something is called, and what it does.</summary>
public sealed class UIDescriptionTooltip : HeroDetailObjectBase
{
    private const float GAP = 82;
    private const float MIN_Y = 150;

    [Bind] private Text _txtTitle;
    [Bind] private Text _txtDesc;
    [Bind] private Button? _btnClose;

    /// <param name="data">Nothing hides it.</param>
    /// <param name="width">Then it is as high as its text. With 0 it keeps the size that the layout gives it.</param>
    public void Show(DescriptionTooltipData? data, float width = 0)
    {
        if (data is null)
        {
            Hide();
            return;
        }

        Show();
        (_txtTitle.Value, _txtDesc.Value) = (data.Title, data.Desc);
        if (width <= 0) return;
        Transform.Width = width;
        Transform.Height = Math.Max(_txtDesc.PreferredHeight + GAP, MIN_Y);
    }

    protected override void OnStarted()
    {
        if (_btnClose != null) _btnClose.Clicked += Hide;
    }

    public sealed record DescriptionTooltipData(string Title, string Desc);
}

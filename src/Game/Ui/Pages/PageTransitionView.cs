using QvEngine;

namespace Game.Ui.Pages;

/// <summary>A short show between two pages.</summary>
public sealed partial class PageTransitionView : Component
{
    public void Show(PageId openPageId) { }

    public void Hide() { }
}

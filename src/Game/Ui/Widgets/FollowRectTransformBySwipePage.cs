using QvEngine;

namespace Game.Ui.Widgets;

/// <summary>Glides over its own width as far as a row of pages has been moved.</summary>
public sealed class FollowRectTransformBySwipePage : Component
{
    private Transform? _pages;
    private bool _isPlaying;
    private float _startX;
    private float _way;
    private float _pagesStartX;
    private float _pagesWay;

    /// <param name="content">What holds the pages and is moved with them.</param>
    /// <param name="marginRatio">The share of the own width that stays free.</param>
    public void Set(Transform content, float marginRatio)
    {
        float width = Transform.Width;
        _pages = content;
        _pagesStartX = content.LocalPosition.X;
        _pagesWay = content.GameObject.ChildCount > 1 ? content.Width : 0;
        _startX = -width * marginRatio / 2;
        _way = _startX + (width / 2) - (width * marginRatio);
        Transform.AnchoredPosition = new(_startX, 0);
    }

    public void Play() => _isPlaying = true;

    public void Stop() => _isPlaying = false;

    protected override void OnFrame()
    {
        if (!_isPlaying || _pages == null || _pagesWay <= 0) return;
        float share = Math.Clamp((_pagesStartX - _pages.LocalPosition.X) / _pagesWay, 0, 1);
        Transform.AnchoredPosition = Transform.AnchoredPosition with { X = _startX - (_way * share) };
    }
}

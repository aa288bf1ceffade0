using System.Globalization;
using Game.Ui;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Campaign;

/// <summary>Where the player stands on the map, with the portrait that he chose.</summary>
public sealed class UserLocator : ContentViewBase
{
    public const float WalkSeconds = 0.8f;

    [Bind] private Image _imgIcon;
    [Bind] private Text _txtChapterStage;

    /// <param name="place">The lamp to be lit next. What is farther away is smaller, and so is who stands there.</param>
    public void OnInitialize(Transform place, int chapter, int stage)
    {
        SetPosition(place);
        _txtChapterStage.Value = string.Create(CultureInfo.InvariantCulture, $"{chapter}-{stage}");
    }

    public void SetPosition(Transform place)
    {
        Tween.KillAll(Transform);
        Transform.Position = place.Position;
        Transform.Scale = place.Scale;
    }

    /// <summary>On to the next lamp.</summary>
    public void MoveTo(Transform place)
    {
        Transform.MoveWorldTo(place.Position, WalkSeconds).SetEase(Ease.InOutSine);
        Transform.ScaleTo(place.Scale.X, WalkSeconds);
    }

    protected override void OnShown()
    {
        DataManager.User.ActionThumbnail += UpdateThumbnailImg;
        UpdateThumbnailImg();
    }

    protected override void OnHidden() => DataManager.User.ActionThumbnail -= UpdateThumbnailImg;

    private void UpdateThumbnailImg()
    {
        if (DataManager.User.Profile?.Insignia is not { } worn || MetaTableManager.UserThumbnailRepository.Get(worn.ThumbnailMetaId) is not { } row) return;
        if (AtlasService.GetUserThumbnail(row.ThumbnailType, row.ThumbnailId) is { } picture) _imgIcon.Sprite = picture;
    }
}

using System.Numerics;
using Game.Services.Assets;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Widgets;

/// <summary>The heroes of a fate side by side, on the colour of what they are good for. Who is still missing stands there in grey.</summary>
public sealed class FateFigureSet : ContentViewBase
{
    [Bind] private Image _imgCard;
    [Bind] private Image _imgPlace;
    [Bind] private SkeletonGraphic[] _figures = [];

    /// <summary>How much larger the figures are than in a list, while they stand as far from each other.</summary>
    public float Growth { get; set; } = 1;

    /// <param name="isAnimated">Whether they move; in a long list they stand still.</param>
    public void UpdateView(FateData fate, bool isAnimated)
    {
        var color = ColorOf(fate.MainGlobalBuffStatType);
        _imgCard.Sprite = AtlasService.GetCardGround(color);
        _imgPlace.Sprite = SpriteService.GetUnitInfoCenterBg(color);
        for (int i = 0; i < _figures.Length; i++)
        {
            var hero = fate.HeroIds.ElementAtOrDefault(i);
            _figures[i].GameObject.SetActive(hero is { HeroId: > 0 });
            if (hero is { HeroId: > 0 }) ShowHero(_figures[i], hero, isAnimated);
        }
    }

    public static ColorType ColorOf(MainGlobalBuffStatType stat) => stat switch
    {
        MainGlobalBuffStatType.Atk => ColorType.Red,
        MainGlobalBuffStatType.Def => ColorType.Blue,
        MainGlobalBuffStatType.Hp => ColorType.Green,
        MainGlobalBuffStatType.CriChance => ColorType.Yellow,
        _ => ColorType.Purple,
    };

    private void ShowHero(SkeletonGraphic figure, FateData.HeroRefId hero, bool isAnimated)
    {
        _ = ShowFigure(figure, hero.HeroId, isAnimated);
        figure.Effect = DataManager.Hero.ContainsUnitMetaId(hero.HeroId) ? null : GreyEffect.Full;
        if (MetaTableManager.FateSpinePositionRepository.Get(hero.HeroPositionId) is not { } place) return;
        figure.Transform.AnchoredPosition = new Vector2(place.FatePosX, place.FatePosY);
        figure.Transform.Scale = new Vector2(place.FateHorizontal ? -place.FateScale : place.FateScale, place.FateScale) * Growth;
    }

    /// <summary>A figure that comes late is dropped when its place shows somebody else by then.</summary>
    private static async Task ShowFigure(SkeletonGraphic figure, int heroId, bool isAnimated)
    {
        // It takes its pose in the first frame, and can stand still only after that.
        figure.TimeScale = 1;
        if (await GameUtils.SetUnitSpineAsync(figure, heroId, 0, false, ResourceType.SD) != null && !isAnimated) figure.TimeScale = 0;
    }
}

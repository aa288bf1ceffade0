using Game.Features.Helpers;

namespace Game.Features.Heroes;

/// <content>The hero alone, as large as the screen.</content>
public sealed partial class HeroDetailContent
{
    /// <summary>Back from there one stands before whoever was shown last.</summary>
    public void OnIllust()
    {
        var illust = GameObject.GetOrAdd<DetailIllustContent>();
        if (IsList && _heroDatas != null) illust.SetHeroListItemData(_heroDatas.ConvertAll(static hero => hero.ListItemData), CurIndex, ShowLast);
        else illust.SetHeroListItemData([Row], 0, null);
        illust.OnStartContent();
    }

    private void ShowLast(int index)
    {
        if (index == CurIndex) return;
        ShowAnother(index);
        if (_view != null) _view.ShowHero();
    }
}

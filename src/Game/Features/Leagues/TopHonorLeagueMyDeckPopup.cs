using System.Globalization;
using Game.Data;
using Game.Ui.Popups;
using Game.Ui.Rows.Heroes;
using Game.Ui.Widgets;
using QvApiModels.Hero;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>One's defence as others meet it.</summary>
public sealed class TopHonorLeagueMyDeckPopup : Popup
{
    [Bind] private UserMark _userMark;
    [Bind] private Text _txtNickname;
    [Bind] private Text _txtPower;
    [Bind] private GuildWarDefenseInfoSpineSet[] _figures = [];
    [Bind] private HeroListItemLarge[] _listItemLargeHeroes = [];

    public void SetData(List<HeroInventoryUnitWithCostume>? heroes, List<int>? fateIds)
    {
        var insignia = DataManager.User.Profile?.Insignia;
        var fates = HeroDataManager.GetFateBuffValue(fateIds);
        _userMark.UpdateView(insignia?.ThumbnailMetaId ?? 0, insignia?.FrameMetaId ?? 0, insignia?.FlagMetaId ?? 0, insignia?.TitleMetaId ?? 0);
        _txtNickname.Value = DataManager.User.User?.Nickname ?? "";
        _txtPower.Value = LeagueDataManager.GetPower(heroes, fates).ToString("n0", CultureInfo.InvariantCulture);
        for (int i = 0; i < _listItemLargeHeroes.Length; i++)
        {
            var hero = heroes?.ElementAtOrDefault(i);
            _figures[i].GameObject.SetActive(hero != null);
            _listItemLargeHeroes[i].GameObject.SetActive(hero != null);
            if (hero == null) continue;
            _figures[i].UpdateView(hero, hp: 1);
            _listItemLargeHeroes[i].UpdateView(new HeroListItemLarge.HeroListItemLargeData(hero, LeagueDataManager.GetPower(hero, fates), false, i));
        }
    }
}

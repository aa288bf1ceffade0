/*
 * Turns one defence into a row: ItemData works out the icons and the power once, in its
 * constructor, and Show only copies them into the widgets. The two buttons pass the slot number to
 * SetupEvent and EmptyEvent, which the owner of the list sets. The data is a snapshot, so after a
 * change of heroes the row needs new ItemData.
 */
using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvApiModels.League.TopHonor;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>One of five defences: set it up, or clear it.</summary>
public sealed class TopHonorTournamentDeckSetupListItem : ListItem<TopHonorTournamentDeckSetupListItem.ItemData>
{
    [Bind] private Text _txt;
    [Bind] private Text _txtPower;
    [Bind] private UIHeroIcon[] _uiHeroIcons = [];
    [Bind] private GameObject _goNobody;
    [Bind] private Button _btnDeckSetup;
    [Bind] private Button _btnDeckEmpty;

    [NotInLayout]
    public Action<int>? SetupEvent { get; set; }

    [NotInLayout]
    public Action<int>? EmptyEvent { get; set; }

    protected override void Show(ItemData data)
    {
        _txt.Value = LocalText.GetStringFormat("Top_Honor_Tournament_Defense_Count", data.Index);
        _txtPower.Value = data.Power.ToString("n0", CultureInfo.InvariantCulture);
        TopHonorLeagueListItem.ShowHeroes(_uiHeroIcons, data.HeroIconDatas);
        _goNobody.SetActive(data.HeroIconDatas.Count == 0);
        // Only a defence with heroes can be cleared, so this button is visible exactly when the
        // sign for nobody is not.
        _btnDeckEmpty.GameObject.SetActive(data.HeroIconDatas.Count > 0);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // Data and event are read at the click, so a row that was filled again reports the slot it
        // shows now, or 0 without data.
        _btnDeckSetup.Clicked += () => SetupEvent?.Invoke(Data?.Index ?? 0);
        _btnDeckEmpty.Clicked += () => EmptyEvent?.Invoke(Data?.Index ?? 0);
    }

    public sealed class ItemData : ListItemData
    {
        /// <param name="deck">Null for a slot without heroes.</param>
        public ItemData(TournamentDeck? deck, int index)
        {
            Index = index;

            // The player's own heroes may have grown since the defence was set up.
            var heroes = (deck?.CostumedHeroes ?? []).Where(static hero => hero != null)
                .Select(static hero => DataManager.Hero.GetHeroInventoryUnitMetaId(hero.UnitMetaId)).ToList();
            HeroIconDatas = TopHonorLeagueListItem.IconsOf(heroes);
            // A hero for whom the lookup gave null is still in the list and adds 0.
            Power = heroes.Sum(static hero => hero == null ? 0 : DataManager.Hero.GetUnitPower(hero.UnitMetaId));
        }

        public List<UIHeroIcon.Data> HeroIconDatas { get; }

        public int Power { get; }
    }
}

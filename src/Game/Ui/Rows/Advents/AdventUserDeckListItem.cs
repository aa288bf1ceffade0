/*
 * Shows the power, the heroes and the optional helper of one ranked deck. ItemData turns the
 * server's deck into display values and looks the helper up in the meta tables once, at
 * construction. Show then reads only those values, with fallbacks for a helper that has no table
 * row.
 */
using System.Globalization;
using Game.Ui.Widgets;
using QvApiModels.Advent;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using HelperRow = QvMetaTable.Tables.HelperData;

namespace Game.Ui.Rows.Advents;

/// <summary>A troop with which somebody reached their place.</summary>
public sealed class AdventUserDeckListItem : ListItem<AdventUserDeckListItem.ItemData>
{
    [Bind] private Text _txtPower;
    [Bind] private UIHeroIcon[] _heroIcons = [];
    [Bind] private GameObject _goHelper;
    [Bind] private Image _imgHelper;
    [Bind] private Image _imgHelperFrame;

    protected override void Show(ItemData data)
    {
        // The invariant culture groups digits with commas whatever the device's language: 1234567
        // reads "1,234,567".
        _txtPower.Value = data.Power.ToString("n0", CultureInfo.InvariantCulture);
        Slots.Fill(_heroIcons, data.HeroIconDatas, static (icon, hero) => icon.UpdateView(hero));
        _goHelper.SetActive(data.HasHelper);
        _imgHelper.Sprite = AtlasService.GetHelperIcon(data.HelperResId);
        // Without a grade there is no frame to ask for, so null clears the one left by an earlier
        // deck.
        _imgHelperFrame.Sprite = data.HelperBirthGrade == BirthGrade.None ? null : AtlasService.GetHelperFrame(data.HelperBirthGrade);
    }

    public sealed class ItemData : ListItemData
    {
        private readonly HelperRow? _helper;

        public ItemData(AdventRankingDeck deck, int index)
        {
            (Index, Power, HasHelper) = (index, deck.BattlePower, deck.HelperId > 0);
            // A missing hero list counts as an empty one.
            HeroIconDatas = [.. (deck.Heroes ?? []).Select(static hero => new UIHeroIcon.Data(hero.UnitMetaId, hero.Level, false))];
            _helper = MetaTableManager.HelperRepository.Get(deck.HelperId);
        }

        public long Power { get; }

        public IReadOnlyList<UIHeroIcon.Data> HeroIconDatas { get; }

        public bool HasHelper { get; }

        public int HelperResId => _helper?.ResourceId ?? 0;

        public BirthGrade HelperBirthGrade => _helper?.BirthGrade ?? BirthGrade.None;
    }
}

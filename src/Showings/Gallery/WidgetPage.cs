/*
 * Wires shared widgets to small made-up data so that each can be used by hand. OnStarted hooks up
 * the events and fills _things, which Sort then orders and shows in the bag. The health bar, the
 * purse and the drag and drop slots work apart from each other, each through its own handlers.
 */
using System.Globalization;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Showings.Gallery;

/// <summary>The widgets that many screens share, to be tried out.</summary>
public sealed class WidgetPage : Component
{
    private const long Price = 5_000_000;

    private static readonly string[] Sorts = ["Name", "Amount"];

    [Bind] private UI_DragDropItemController _team;
    [Bind] private Image[] _faces = [];
    [Bind] private Image[] _slots = [];
    [Bind] private UISortDropdown _sort;
    [Bind] private ListView _bag;
    [Bind] private ProgressBar _health;
    [Bind] private CountingText _purse;
    [Bind] private Text _txtPurse;
    [Bind] private Comp_RichText _txtNews;
    [Bind] private Text _txtAnswer;
    [Bind] private LongPress _lantern;
    [Bind] private GameObject _explanation;
    [Bind] private UILayoutContainer _effects;

    private (Sprite Icon, string Name, int Amount)[] _things = [];

    protected override void OnStarted()
    {
        _team.ItemOverlapped += (_, over) => Light(over);
        _team.ItemDroppedOnItem += Swap;
        // The amounts look mixed but are the same each time: 1, 38, 75, 22 and so on, always from
        // 1 to 90. They have to be there before the dropdown is given Sort, which reads them.
        _things = [.. IconCell.Named("icons", "itemicon_li_").Select(static (icon, i) => (icon, Captions.Of(icon.Name["itemicon_li_".Length..]), (i * 37 % 90) + 1))];
        _sort.OnInitialize(Sort, Sorts, true);
        _sort.SetListItemIndex(1);
        _purse.Format = UIUtils.ToMonetary;
        _purse.Jump(7_400_000);
        _txtNews.HrefClicked += target => _txtAnswer.Value = $"You tapped \"{target}\".";
        _lantern.Changed += (isHeld, _) => _explanation.SetActive(isHeld);
        foreach (string icon in new[] { "itemicon_li_boost_power", "itemicon_li_boost_time", "itemicon_li_lamp" })
            _effects.AddElement<Image>().Sprite = Sprites.Find(icon);
    }

    /// <summary>
    /// From full the bar goes 0.76, 0.52, 0.28, 0.04, and the next hit fills it again.
    /// </summary>
    [Bind]
    private void OnHit() => _health.Value = _health.Value < 0.2f ? 1 : _health.Value - 0.24f;

    [Bind]
    private void OnBuy() => Pay(-Price);

    [Bind]
    private void OnEarn() => Pay(Price);

    /// <summary>
    /// The purse stops at zero: 7,400,000 falls to 2,400,000 and then to 0. The text is checked
    /// against the price after the change, so it fits the new amount.
    /// </summary>
    private void Pay(long change)
    {
        _purse.Value = Math.Max(0, _purse.Value + change);
        UIUtils.CheckCurrencyLackBrown(_txtPurse, _purse.Value, Price);
    }

    /// <summary>
    /// Every slot is scaled each time, so the one left behind shrinks back; null shrinks them all.
    /// </summary>
    private void Light(UI_DragDropBase? over)
    {
        for (int i = 0; i < _slots.Length; i++) _slots[i].Transform.ScaleTo(over != null && over.Index == i ? 1.08f : 1, 0.12f);
    }

    /// <summary>
    /// Only the pictures change places, not the items, so _faces must be in the order of the items'
    /// Index.
    /// </summary>
    private void Swap(UI_DragDropItem item, UI_DragDropItem other)
    {
        var (from, to) = (_faces[item.Index], _faces[other.Index]);
        (from.Sprite, to.Sprite) = (to.Sprite, from.Sprite);
    }

    private void Sort(bool isDescending)
    {
        Array.Sort(_things, (a, b) =>
        {
            // Names are compared the other way round from amounts, so descending gives names from
            // A to Z but the largest amount first. Amounts of 1 to 90 cannot overflow the
            // subtraction.
            int order = _sort.SelectIndex == 0 ? string.CompareOrdinal(b.Name, a.Name) : a.Amount - b.Amount;
            return isDescending ? -order : order;
        });
        _bag.Init<IconCell>(_things.Length, (cell, index) => cell.Show(_things[index].Icon, _things[index].Amount.ToString(CultureInfo.InvariantCulture)));
        _bag.Refill();
    }
}

using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Ui.Popups;

/// <summary>What is in a box: what always comes, and below it what may come with its chances, or what the player chooses from.</summary>
public sealed class BoxContentsView : ContentViewBase
{
    [Bind] private LayoutItem _fixedSection;
    [Bind] private GameObject _goItemsSection;
    [Bind] private ListView _loopScrollFixed;
    [Bind] private ListView _loopScrollItems;
    [Bind] private GameObject _goRandomSubTitle;
    [Bind] private Text _txtRandomSubTitle;
    [Bind] private Text _txtSelectSubTitle;
    [Bind] private Button _btnRate;

    private List<ConsumableBoxListItem.ItemData> _fixed = [];
    private List<ConsumableBoxListItem.ItemData> _items = [];
    private ConsumableBoxListItem.State _state;

    /// <summary>By how much it should be higher, or lower, so that all of it is seen and nothing stays empty.</summary>
    public float MissingHeight
    {
        get
        {
            var list = _items.Count > 0 ? _loopScrollItems : _loopScrollFixed;
            int rows = (list.Count + list.Columns - 1) / list.Columns;
            return (rows * list.Row!.Transform.Height) - list.Transform.Height;
        }
    }

    /// <summary>A box whose contents are given or drawn. False: the tables know none of this id.</summary>
    public bool ShowRandomBox(int boxId)
    {
        if (MetaTableManager.ConsumableBoxRepository.Find(boxId) is not { } rows) return false;
        int total = rows.Sum(static row => row.RewardRate);
        (_fixed, _items) = ([], []);
        foreach (var row in rows)
        {
            bool isFixed = row.Type == ConsumableBoxPickType.Fix;
            int index = (isFixed ? _fixed : _items).Count;
            if (UIUtils.GetRewardData(row.RewardType, row.RewardId, row.RewardCount, index) is not { } reward) continue;
            if (isFixed) _fixed.Add(new ConsumableBoxListItem.ItemData(reward, index));
            else _items.Add(new ConsumableBoxListItem.ItemData(reward, row.RewardRate, total, index));
        }

        _txtSelectSubTitle.GameObject.SetActive(false);
        _goRandomSubTitle.SetActive(true);

        // The chances are those of each draw.
        int draws = rows[0].RandomPickCount;
        _txtRandomSubTitle.Value = draws > 1 ? LocalText.GetStringFormat("Inventory_Box_Draws", draws) : LocalText.GetString("Inventory_Box_Perhaps");
        Show(_items.Count > 0);
        return true;
    }

    /// <summary>A box from which the player chooses. False: the tables know none of this id.</summary>
    public bool ShowSelectBox(int boxId)
    {
        if (MetaTableManager.ConsumableSelectRepository.Find(boxId) is not { } rows) return false;
        (_fixed, _items) = ([], []);
        foreach (var row in rows)
            if (UIUtils.GetRewardData(row.Type, row.RewardId, row.RewardAmount, _items.Count) is { } reward)
                _items.Add(new ConsumableBoxListItem.ItemData(reward, _items.Count));

        _goRandomSubTitle.SetActive(false);
        _txtSelectSubTitle.GameObject.SetActive(true);
        _txtSelectSubTitle.Value = LocalText.GetStringFormat(
            "Inventory_Selection_PopUp_SelectNumDec", MetaTableManager.ConsumableSelectRepository.GetSelectNum(boxId));
        Show(false);
        return true;
    }

    protected override void OnStarted() => _btnRate.Clicked += OnClick_Rate;

    private void Show(bool hasRates)
    {
        SetState(ConsumableBoxListItem.State.HasItem);
        _btnRate.GameObject.SetActive(hasRates);
        _fixedSection.GameObject.SetActive(_fixed.Count > 0);
        _goItemsSection.SetActive(_items.Count > 0);

        // What is alone takes all the room.
        _fixedSection.Flex = _items.Count > 0 ? 0 : 1;
        LayoutPass.Run(GameObject);
        Fill(_loopScrollFixed, _fixed);
        Fill(_loopScrollItems, _items);
    }

    private void Fill(ListView list, List<ConsumableBoxListItem.ItemData> rows)
    {
        list.Init<ConsumableBoxListItem>(rows.Count, (row, index) =>
        {
            row.UpdateView(rows[index]);
            row.ClickEvent = static data => RewardCells.Explain((data as ConsumableBoxListItem.ItemData)?.RewardListItemData);
        });
        list.Refill();
    }

    /// <summary>Shows the chances in the place of what the player has, or the other way round.</summary>
    private void OnClick_Rate()
    {
        SetState(_state == ConsumableBoxListItem.State.HasItem ? ConsumableBoxListItem.State.Rate : ConsumableBoxListItem.State.HasItem);
        foreach (var item in _items) item.State = _state;
        _loopScrollItems.Refresh();
    }

    private void SetState(ConsumableBoxListItem.State state)
    {
        _state = state;
        _btnRate.GameObject.GetOrAdd<Looks>().Turn("on", state == ConsumableBoxListItem.State.Rate);
    }
}

using Game.Ui;
using Game.Ui.Rows;
using QvEngine.Layouts;
using QvEngine.Widgets;
using RankingData = Game.Features.Advent.Rankings.AdventRankingContent.RankingData;

namespace Game.Features.Advent.Rankings;

/// <summary>A board of the ranking.</summary>
public abstract class AdventRankingTabBase : ContentViewBase<AdventRankingContent>
{
    [Bind] private ListView _list;

    protected ListView List => _list;

    /// <summary>Shows or hides the board. It is filled when it is seen: a list knows its room only then.</summary>
    public void SetActive(bool active, AdventRankingContent content)
    {
        OnInitialize(content);
        GameObject.SetActive(active);
        if (active && content.Data is { } data) UpdateView(data);
    }

    protected abstract void UpdateView(RankingData data);

    protected void Fill<TRow, TData>(List<TData> rows, Action<ListItem.ListItemData>? click = null)
        where TRow : ListItem
        where TData : ListItem.ListItemData
    {
        _list.Init<TRow>(rows.Count, (row, index) =>
        {
            row.UpdateView(rows[index]);
            row.ClickEvent = click;
        });
        _list.Refill();
    }
}

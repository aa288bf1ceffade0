/*
 * Shows title and date of a piece of news and hides rows that are not active. UpdateView checks
 * the data and calls Show, which subclasses extend and which they begin with the base call.
 */
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Notices;

/// <summary>A piece of news: what it is called, and since when.</summary>
public abstract class NoticeListItemBase : ListItem
{
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtDate;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not NoticeData data) return;
        GameObject.SetActive(data.IsActive);
        // An inactive row is only hidden; its old texts stay until it is shown as active again.
        if (data.IsActive) Show(data);
    }

    protected virtual void Show(NoticeData data)
    {
        // Editors write line breaks as two letters.
        _txtTitle.Value = data.Title.Replace("\\n", "\n", StringComparison.Ordinal);
        _txtTitle.GameObject.SetActive(data.Title.Length > 0);
        _txtDate.Value = data.Date;
    }

    public class NoticeData : ListItemData
    {
        public long Id { get; set; }

        public bool Read { get; set; }

        public bool IsActive { get; set; }

        public string Title { get; set; } = "";

        public string Description { get; set; } = "";

        public string Date { get; set; } = "";
    }
}

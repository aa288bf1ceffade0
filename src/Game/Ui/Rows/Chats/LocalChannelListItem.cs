/*
 * Shows a numbered channel and its load. The name goes through ShowName of the base class, while
 * the status picks both a wording and the one text and icon at the same index.
 */
using System.Globalization;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Chats;

/// <summary>A numbered channel, and how busy it is there.</summary>
public sealed class LocalChannelListItem : ChannelListItemBase
{
    [Bind] private Text[] _txtStatuses = [];
    [Bind] private GameObject[] _goStatusIcons = [];

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not LocalChannelListItemData data) return;
        // Number 0 reads "001" and 11 reads "012". D3 pads but does not cut, so 999 reads "1000".
        ShowName((data.ChannelNumber + 1).ToString("D3", CultureInfo.InvariantCulture));
        // Any value other than 0 and 1 gets the wording for full.
        string status = LocalText.GetString(data.Status switch
        {
            0 => "Chatting_Channel_Low",
            1 => "Chatting_Channel_Medium",
            _ => "Chatting_Channel_Full",
        });
        for (int i = 0; i < _txtStatuses.Length; i++)
        {
            _txtStatuses[i].Value = status;
            // The array order must follow the status values: status 1 leaves only the second text
            // visible.
            _txtStatuses[i].GameObject.SetActive(i == data.Status);
        }

        for (int i = 0; i < _goStatusIcons.Length; i++) _goStatusIcons[i].SetActive(i == data.Status);
    }

    public sealed class LocalChannelListItemData : ListItemData
    {
        public string ChannelId { get; set; } = "";

        /// <summary>From 0; players count from 1.</summary>
        public int ChannelNumber { get; set; }

        /// <summary>How full it is: 0 to 2.</summary>
        public int Status { get; set; }
    }
}

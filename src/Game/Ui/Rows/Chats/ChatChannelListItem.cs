using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Chats;

/// <summary>A channel that the player is in, with what was said there last. The last entry adds a channel.</summary>
public sealed class ChatChannelListItem : ListItem<ChatChannelListItem.ChatChanelListItemData>
{
    [Bind] private GameObject[] _goSelecteds = [];
    [Bind] private GameObject[] _goUnselecteds = [];
    [Bind] private GameObject[] _goTypes = [];
    [Bind] private Text _txtName;
    [Bind] private Text _txtBody;
    [Bind] private GameObject _goTitle;
    [Bind] private GameObject _goBodyOnly;

    public enum ChanelType
    {
        CHANEL = 0,
        GUILD = 1,
        USER = 2,
        ADD = 3,
    }

    /// <summary>Whether the player is looking at this channel.</summary>
    [NotInLayout]
    public bool Selected { get; private set; }

    /// <summary>Finds in words what was said last in a channel. Without it the row shows what its record says.</summary>
    [NotInLayout]
    public Func<string, Task<string>>? GetLastMessage { get; set; }

    public void UpdateView(bool isSelected, ChatChanelListItemData data)
    {
        Selected = isSelected;
        UpdateView(data);
    }

    protected override void Show(ChatChanelListItemData data)
    {
        foreach (var part in _goSelecteds) part.SetActive(Selected);
        foreach (var part in _goUnselecteds) part.SetActive(!Selected);
        for (int i = 0; i < _goTypes.Length; i++) _goTypes[i].SetActive(i == (int)data.Type);
        _goTitle.SetActive(data.Type != ChanelType.ADD);
        _goBodyOnly.SetActive(data.Type == ChanelType.ADD);
        _txtName.Value = data.Name;
        _txtBody.Value = data.Body;
        _ = ShowLastMessage(data);
    }

    private async Task ShowLastMessage(ChatChanelListItemData data)
    {
        if (GetLastMessage == null || data.ChannelId.Length == 0) return;
        string text = await GetLastMessage(data.ChannelId);
        // By now the row may be gone, or show another channel.
        if (!IsGone && Data == data) _txtBody.Value = text;
    }

    public sealed class ChatChanelListItemData : ListItemData
    {
        public ChanelType Type { get; set; }

        public string ChannelId { get; set; } = "";

        public string Name { get; set; } = "";

        public string Body { get; set; } = "";

        public int Thumbnail { get; set; }
    }
}

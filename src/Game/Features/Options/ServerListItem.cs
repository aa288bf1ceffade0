using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using ServerInfo = Game.Services.Delivery.CDNConfig.ServerInfo;

namespace Game.Features.Options;

/// <summary>A server on which one can play.</summary>
public sealed class ServerListItem : ListItem
{
    [Bind] private Text _textServerName;
    [Bind] private GameObject _goSelected;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not ItemData data) return;
        _textServerName.Value = data.Server.Desc;
        _goSelected.SetActive(data.Selected);
    }

    public sealed class ItemData(ServerInfo server, bool selected) : ListItemData
    {
        public ServerInfo Server => server;

        public bool Selected => selected;
    }
}

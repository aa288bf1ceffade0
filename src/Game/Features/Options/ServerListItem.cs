using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using ServerInfo = Game.Services.Delivery.CDNConfig.ServerInfo;

namespace Game.Features.Options;

/// <summary>A server on which one can play.</summary>
public sealed class ServerListItem : ListItem<ServerListItem.ItemData>
{
    [Bind] private Text _textServerName;
    [Bind] private GameObject _goSelected;

    protected override void Show(ItemData data)
    {
        _textServerName.Value = data.Server.Desc;
        _goSelected.SetActive(data.Selected);
    }

    public sealed class ItemData(ServerInfo server, bool selected) : ListItemData
    {
        public ServerInfo Server => server;

        public bool Selected => selected;
    }
}

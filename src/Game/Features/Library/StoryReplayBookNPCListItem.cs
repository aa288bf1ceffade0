using Game.Ui.Rows;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Library;

/// <summary>Somebody who takes part in a story.</summary>
public sealed class StoryReplayBookNPCListItem : ListItem<StoryReplayBookNPCListItem.ItemData>
{
    [Bind] private Image _npcIcon;

    protected override void Show(ItemData data)
    {
        string name = MetaTableManager.NpcSpineViewRepository.Get(data.NPCId)?.IconName ?? "";
        var face = name.Length > 0 ? Sprites.Find(name) : null;
        GameObject.SetActive(face is not null);
        if (face is not null) _npcIcon.Sprite = face;
    }

    public sealed class ItemData(int npcId) : ListItemData
    {
        public int NPCId { get; } = npcId;
    }
}

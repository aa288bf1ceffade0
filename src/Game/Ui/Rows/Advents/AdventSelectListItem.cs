using Game.Data;
using Game.Services;
using Game.Services.Assets;
using Game.Services.Texts;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Advents;

/// <summary>One of the seasons that are in town, with its leader.</summary>
public sealed class AdventSelectListItem : ListItem<AdventSelectListItem.ItemData>
{
    [Bind] private Image _imgBg;
    [Bind] private Image _imgSymbol;
    [Bind] private Text _txtName;
    [Bind] private Text _txtTime;
    [Bind] private SkeletonGraphic _boss;

    protected override void Show(ItemData data)
    {
        _imgBg.Sprite = SpriteService.GetAdventBg(data.BgImage);
        _imgSymbol.Sprite = AtlasService.GetAdvent(data.SymbolIcon);
        _txtName.Value = data.Name;
        GameUtils.SetMonsterSpine(_boss, data.MonsterData?.Id ?? 0);
        AdventDataManager.SetSpinePosition(_boss, data.SpinePositionId);
        UpdateTime(Util.GetTimeMs(data.EndAt));
    }

    public void UpdateTime(TimeSpan left) => _txtTime.Value = UIUtils.GetRemainingDateString2(left);

    /// <param name="endAt">Unix milliseconds.</param>
    public sealed class ItemData(AdventLobbyData row, long endAt) : ListItemData
    {
        public int MetaId { get; } = row.Id;

        public string? SymbolIcon { get; } = row.MainBossSymbolIcon;

        public string? BgImage { get; } = row.FieldBossBgImage;

        public string Name { get; } = LocalText.GetString(row.StrMainBossName);

        public long EndAt => endAt;

        public MonsterData? MonsterData { get; } = MetaTableManager.MonsterRepository.Get(row.MainBossId);

        public int SpinePositionId { get; } = row.MainBossPositionId;
    }
}

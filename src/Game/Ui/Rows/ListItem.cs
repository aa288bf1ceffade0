using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Ui.Rows;

/// <summary>An entry of a list: shows one record, and reports a tap with it. Lists fill a row again and again with other records.</summary>
public abstract class ListItem : ContentViewBase
{
    public const int INVALID_INDEX = -1;

    [Bind] private Button? _btnClick;
    [Bind] private Graphic[] _uiEffected = [];

    /// <summary>The owner hears of a tap with the record that the row shows then.</summary>
    [NotInLayout]
    public Action<ListItemData>? ClickEvent { get; set; }

    protected ListItemData? Data { get; private set; }

    public ListItemData? GetData() => Data;

    public virtual void UpdateView(ListItemData listItemData) => Data = listItemData;

    /// <summary>Greys the row out, or gives it its colours back.</summary>
    public virtual void SetUIEffectModeInGroup(UIEffectMode mode = UIEffectMode.None) => UIUtils.SetUIEffectModeInGroup(_uiEffected, mode);

    /// <summary>Lets go of what the row holds.</summary>
    public virtual void Clear() { }

    /// <summary>Takes its sprites anew.</summary>
    public virtual void LoadImageByAtlas() { }

    /// <summary>The sign of a colour, for players who asked to tell colours by signs.</summary>
    protected static void ShowColorSymbol(Image? image, ColorType color) => ShowColorSymbol(image, AtlasService.GetUnitFrameAttributeIcon(color));

    protected static void ShowColorSymbol(Image? image, Sprite? symbol)
    {
        if (image == null) return;
        image.GameObject.SetActive(DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol);
        image.Sprite = symbol;
    }

    protected override void OnStarted()
    {
        if (_btnClick != null) _btnClick.Clicked += OnClick;
        LoadImageByAtlas();
    }

    protected virtual void OnClick()
    {
        if (Data != null) ClickEvent?.Invoke(Data);
    }

    /// <summary>The record of a row.</summary>
    public class ListItemData
    {
        /// <summary>Its place in the list, which the owner gives it.</summary>
        public int Index { get; set; } = INVALID_INDEX;
    }
}

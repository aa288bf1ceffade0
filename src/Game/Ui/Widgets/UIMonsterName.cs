/*
 * Shows either a full plate with a monster's colour and class, or a bare name. SetData decides by
 * whether NameData carries a monster row: it switches the labels and pictures to match, and fills
 * the pictures only when there is a row to read.
 */
using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Widgets;

/// <summary>The name plate of a monster with its colour and class; or just a name.</summary>
public sealed class UIMonsterName : ContentViewBase
{
    [Bind] private Image _imgBlock;
    [Bind] private Image _imgBlockAttribute;
    [Bind] private Image _imgClassBg;
    [Bind] private Image _imgClass;
    [Bind] private Text? _txtName;
    [Bind] private Text? _txtName2;

    public void SetData(NameData data)
    {
        var monster = data.MonsterData;
        // The two labels take turns: the first is seen with a monster, the second without. Either
        // may be missing from the layout.
        Show(_txtName, data.StrName, monster is not null);
        Show(_txtName2, data.StrName, monster is null);
        _imgBlock.GameObject.SetActive(monster is not null);
        _imgClassBg.GameObject.SetActive(monster is not null);
        if (monster is null) return;
        _imgBlock.Sprite = AtlasService.GetBlockIcon(monster.ColorType);
        _imgClassBg.Sprite = AtlasService.GetUnitInfoClassBg(monster.ColorType);
        _imgClass.Sprite = AtlasService.GetUnitInfoClass(monster.ClassType);
        // Read at each call, so a changed setting shows on this plate with the next SetData.
        bool usesSymbol = DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol;
        _imgBlockAttribute.GameObject.SetActive(usesSymbol);
        if (usesSymbol) _imgBlockAttribute.Sprite = AtlasService.GetEnemyAttributeIcon(monster.ColorType);
    }

    private static void Show(Text? label, string name, bool isShown)
    {
        if (label == null) return;
        label.GameObject.SetActive(isShown);
        label.Value = LocalText.GetString(name);
    }

    /// <param name="MonsterData">Null for somebody who is no monster of the tables.</param>
    /// <param name="StrName">The key of the name.</param>
    public sealed record NameData(MonsterData? MonsterData, string StrName);
}

/*
 * Shows an equipment skill in a row that folds between its name and its full description. Show
 * writes the texts, measures the open height and sets the state at once. SetSelect turns the arrow
 * and changes the height, either directly or through a tween that calls UpdateSizeY.
 */
using System.Numerics;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Heroes;

/// <summary>A skill that equipment can have. Chosen, it opens and explains itself.</summary>
public sealed class EquipPassiveListItem : ListItem<EquipPassiveListItem.EquipPassiveListItemData>
{
    private const float ClosedHeight = 76;
    private const float RoomForName = 86;
    private const float Seconds = 0.2f;

    [Bind] private GameObject _go;
    [Bind] private Text _txtName;
    [Bind] private Text _txtDesc;
    [Bind] private Transform _rtArrow;

    private float _selectSizeY;
    private Action? _atcSelect;
    private Tween? _motion;

    public void SetActive(bool active) => _go.SetActive(active);

    protected override void Show(EquipPassiveListItemData data)
    {
        SetActive(true);
        _txtName.Value = LocalText.GetString(data.PassiveData?.StrName);
        _txtDesc.Value = data.PassiveData == null ? "" : UIUtils.GetEquipPassiveString(data.PassiveData.Id);
        // Measured after the text is set, since the height follows from it: a description 40 high
        // opens the row to 126.
        _selectSizeY = _txtDesc.PreferredHeight + RoomForName;
        // Passing null also drops the listener of an earlier selection, so filling a recycled row
        // does not move the list.
        SetSelect(data.IsSelect, false, null);
    }

    /// <param name="action">Runs at every change of the height, so that the list moves along.</param>
    public void SetSelect(bool isSelect, bool isMotion, Action? action)
    {
        _atcSelect = action;
        _rtArrow.Rotation = isSelect ? 180 : 0;
        // A tween still under way would go on setting the height against the new one.
        _motion?.Kill();
        // The motion starts from the full opposite height, not from the present one.
        var (from, to) = isSelect ? (ClosedHeight, _selectSizeY) : (_selectSizeY, ClosedHeight);
        if (isMotion) _motion = this.Run(from, to, Seconds, UpdateSizeY);
        else UpdateSizeY(to);
    }

    public void UpdateSizeY(float height)
    {
        Transform.Size = new Vector2(Transform.Width, height);
        // Called after the size is set, so the listener already reads the new height.
        _atcSelect?.Invoke();
    }

    public sealed class EquipPassiveListItemData(PassiveSkillData? passiveData) : ListItemData
    {
        public PassiveSkillData? PassiveData => passiveData;

        /// <summary>Whether the row is open.</summary>
        public bool IsSelect { get; set; }
    }
}

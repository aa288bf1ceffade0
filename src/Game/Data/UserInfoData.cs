using QvMetaTable.Tables;

namespace Game.Data;

/// <summary>The marks that a player wears. Null stands for none.</summary>
public sealed record UserInfoData(
    UserThumbnailData? EquipThumbnailData, UserTitleData? EquipUserTitleData, UserFlagData? EquipUserFlagData, UserFrameData? EquipUserFrameData);

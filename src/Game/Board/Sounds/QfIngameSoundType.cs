namespace Game.Board.Sounds;

/// <summary>The board's fixed sounds. The combos follow each other, so that a count can be added to the first.</summary>
public enum QfIngameSoundType
{
    None = 0,
    Block_Drop01 = 1,
    Block_Combo01 = 2,
    Block_Combo02 = 3,
    Block_Combo03 = 4,
    Block_Combo04 = 5,
    Block_Combo05 = 6,
    Block_Combo06 = 7,
    Block_Destroy = 8,
    Common_Shuffle = 9,
    Common_MergeSuccess = 10,
    MaxCount = 11,
}

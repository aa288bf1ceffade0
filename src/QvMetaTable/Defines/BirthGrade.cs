namespace QvMetaTable.Defines;

/// <summary>The star grade with which a unit is born.</summary>
public enum BirthGrade
{
    None = 0,
    Star1 = 1,
    Star2 = 2,
    Star3 = 3,
    Star4 = 4,
    Star5 = 5,
    Star6 = 6,
    Length = 7,
}
